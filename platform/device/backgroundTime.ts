import { requireNativeModule } from "expo";
import { markHandled } from "../markHandled";

/** In `modules/extra-time`. */
const native = requireNativeModule<{ begin(): Promise<void>; end(): Promise<void> }>("ExtraTime");

/** For what has to arrive though the customer leaves the app as soon as he has pressed the button. */
export async function withBackgroundTime<T>(work: () => Promise<T>): Promise<T> {
  markHandled(native.begin());
  try {
    return await work();
  } finally {
    markHandled(native.end());
  }
}
