import { requireNativeModule } from "expo";
import { markHandled } from "../markHandled";

/** Implemented in `modules/background-time`. */
const native = requireNativeModule<{ begin(): Promise<void>; end(): Promise<void> }>("BackgroundTime");

/** Runs requests that must finish even if the customer leaves the app right after pressing the button. */
export async function withBackgroundTime<T>(work: () => Promise<T>): Promise<T> {
  markHandled(native.begin());
  try {
    return await work();
  } finally {
    markHandled(native.end());
  }
}
