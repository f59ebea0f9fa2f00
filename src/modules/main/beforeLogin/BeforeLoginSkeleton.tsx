// The first thing that the customer sees: the before-login screen without its content. It's there while most of the
// app's code is yet to be evaluated, and already takes the press of its button.
import { useEffect } from "react";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { getIsCutShort } from "@/src/shared/identity/selectors";
import { processState } from "../processState";
import { Frame } from "./Frame";

// When the finger comes down: the screen that takes the opening's place may be there before it's lifted.
const press = () => {
  processState.isLoginPressed = true;
};

/** What can't be read counts as nobody: so it does for the store. */
function isSignedIn(saved: RootState): boolean {
  try {
    // Who hasn't finished his sign-in or his sign-out is gone when the app is there.
    return getIsLogin(saved) && !getIsCutShort(saved);
  } catch {
    return false;
  }
}

interface Props {
  saved: RootState;
  /** The customer sees it: work that holds up drawing may begin. */
  onPaint(): void;
}

export function BeforeLoginSkeleton({ saved, onPaint }: Props) {
  useEffect(() => {
    // A frame's callbacks run before it's painted.
    const frame = requestAnimationFrame(() => setTimeout(onPaint));
    return () => cancelAnimationFrame(frame);
  }, [onPaint]);
  return <Frame language={getLanguage(saved)} isLogin={isSignedIn(saved)} onPressIn={press} onPress={press} />;
}
