import { PAGE_LOADED } from "@/framework/actionTypes";
import {
  dismissCustomOverlay,
  registerCustomOverlayWithRedux,
  showCustomOverlay,
} from "@/framework/navigation/navigationService";
import { countSent, play, prepare, show } from "@/src/modules/main/testPhone";
import { ehubDetailsContainer } from "./screens/screens";

test("a partner's page in the hub can be used again once what its button has shown over it is closed", async () => {
  prepare();
  registerCustomOverlayWithRedux("hotlines", () => null);
  await show(ehubDetailsContainer);
  await play(() => showCustomOverlay("hotlines", {}));
  const before = countSent(PAGE_LOADED);
  await play(() => dismissCustomOverlay("hotlines"));
  expect(countSent(PAGE_LOADED)).toBe(before + 1);
});
