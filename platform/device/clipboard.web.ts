import { markHandled } from "../markHandled";
import { record } from "../simulator";

async function copy(text: string): Promise<void> {
  record("clipboard", "copyText", text);
  // A browser may refuse where a phone doesn't, for example while its window isn't in front.
  await window.navigator.clipboard?.writeText(text).catch(() => undefined);
}

export const copyText = (text: string): Promise<void> => markHandled(copy(text));
