// Lists screens and web pages whose top bar has no shadow.
import { ScreenIdStack } from "../navigation/screenIdStack";
import { matchesAny } from "../patterns";

const patterns = new Set<string>();

/** `pattern` is a regular expression for the paths of screens. It ignores upper and lower case. */
export function registerDisableTopNavShadow(pattern: string): void {
  patterns.add(pattern);
}

export const isTopNavShadowDisabled = (): boolean => matchesAny([...patterns], ScreenIdStack.getCurrentScreenId(), "i");
