// The first thing that the customer sees: the before-login screen without its content. It's shown while most of the
// app's code loads. Its button works already.
import { useEffect } from "react";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { getWasInterrupted } from "@/src/shared/identity/selectors";
import { processState } from "../processState";
import { BeforeLoginLayout } from "./BeforeLoginLayout";

// Runs when the finger goes down: the complete screen may have replaced this one before the finger is lifted.
const press = () => {
  processState.isLoginPressed = true;
};

/** A saved sign-in that can't be read counts as signed out. The store ignores it, too. */
function isSignedIn(saved: RootState): boolean {
  try {
    // A sign-in or sign-out that was interrupted ends with this launch, so the customer counts as signed out.
    return getIsLogin(saved) && !getWasInterrupted(saved);
  } catch {
    return false;
  }
}

interface Props {
  saved: RootState;
  /** Called when the screen is visible. Work that blocks rendering may start then. */
  onPaint(): void;
}

export function BeforeLoginSkeleton({ saved, onPaint }: Props) {
  useEffect(() => {
    // Animation frame callbacks run before the frame is painted, so wait for one more turn.
    const frame = requestAnimationFrame(() => setTimeout(onPaint));
    return () => cancelAnimationFrame(frame);
  }, [onPaint]);
  return (
    <BeforeLoginLayout language={getLanguage(saved)} isLogin={isSignedIn(saved)} onPressIn={press} onPress={press} />
  );
}
