// Writes to the clipboard. The app never reads it.
import { setStringAsync } from "expo-clipboard";
import { markHandled } from "../markHandled";

export const copyText = (text: string): Promise<void> => markHandled(setStringAsync(text).then(() => undefined));
