import { libraryIcon } from "../../scripts/artwork/draw";
import { illustrations } from "./illustrations";

test.each(Object.entries(illustrations))("the picture %s has its icon", (_name, { icon }) => {
  expect(libraryIcon(icon).path).toBeTruthy();
});
