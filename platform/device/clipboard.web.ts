import { markHandled } from "../markHandled";
import { recordCall } from "../simulator";

async function copy(text: string): Promise<void> {
  recordCall("clipboard", "copyText", text);
  // Browsers may refuse, for example while their window isn't in front.
  await window.navigator.clipboard?.writeText(text).catch(() => undefined);
}

export const copyText = (text: string): Promise<void> => markHandled(copy(text));
