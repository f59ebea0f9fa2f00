import { requireOptionalNativeModule } from "expo";
import { quiet } from "./quiet";

/** On iPhones only, in `modules/extra-time`: Android lets the app go on. */
const native = requireOptionalNativeModule<{ begin(): Promise<void>; end(): Promise<void> }>("ExtraTime");

/** For what has to arrive though the customer leaves the app as soon as he has pressed the button. */
export async function withExtraTime<T>(work: () => Promise<T>): Promise<T> {
  if (!native) return work();
  quiet(native.begin());
  try {
    return await work();
  } finally {
    quiet(native.end());
  }
}
