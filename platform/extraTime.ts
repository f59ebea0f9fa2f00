import { requireNativeModule } from "expo";
import { quiet } from "./quiet";

/** In `modules/extra-time`. */
const native = requireNativeModule<{ begin(): Promise<void>; end(): Promise<void> }>("ExtraTime");

/** For what has to arrive though the customer leaves the app as soon as he has pressed the button. */
export async function withExtraTime<T>(work: () => Promise<T>): Promise<T> {
  quiet(native.begin());
  try {
    return await work();
  } finally {
    quiet(native.end());
  }
}
