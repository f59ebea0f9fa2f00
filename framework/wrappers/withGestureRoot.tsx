import { GestureRoot } from "@/platform/input/GestureRoot";
import { createWrapper } from "./wrapper";

export const withGestureRoot = createWrapper("withGestureRoot", (Screen) => (props) => (
  <GestureRoot>
    <Screen {...props} />
  </GestureRoot>
));
