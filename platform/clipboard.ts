// The clipboard is only written to.
import { setStringAsync } from "expo-clipboard";
import { quiet } from "./quiet";

export const copyText = (text: string): Promise<void> => quiet(setStringAsync(text).then(() => undefined));
