// Screens and web pages whose top bar casts no shadow.
import { ScreenIdStack } from "../navigation/screenIdStack";
import { matchesAny } from "../patterns";

const patterns = new Set<string>();

/** Takes a regular expression for the paths of the screens, in any case. */
export function registerDisableTopNavShadow(pattern: string): void {
  patterns.add(pattern);
}

export const isTopNavShadowDisabled = (): boolean => matchesAny([...patterns], ScreenIdStack.getCurrentScreenId(), "i");
