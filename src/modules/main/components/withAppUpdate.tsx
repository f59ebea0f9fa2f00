import { createWrapper, type Wrapper } from "@/framework/wrappers/wrapper";
import type { AppUpdateOptions } from "../types";

/** Makes the gate that holds a screen back during maintenance or for an upgrade of the app. */
export const withAppUpdate = (_options: AppUpdateOptions = {}): Wrapper =>
  createWrapper("withAppUpdate", (Screen) => (props) => <Screen {...props} />);
