import { named } from "../../scripts/artwork/draw";
import { stories } from "./stories";

test.each(Object.entries(stories))("the picture %s has its icon", (_name, { icon }) => {
  expect(named(icon).path).toBeTruthy();
});
