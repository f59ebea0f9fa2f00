// Announces a notice such as "Sorry, we can't show this right now" when it's shown, and again if a retry fails. After a
// retry, moves the screen reader's focus to the notice's button, or to the place where the notice was.
import { useContext, useEffect, useRef } from "react";
import type { HostInstance, View } from "react-native";
import { announce } from "@/platform/accessibility/announce";
import { moveScreenReaderFocus } from "@/platform/accessibility/screenReaderFocus";
import { isInFront } from "@/platform/navigation/navigation";
import { ScreenId, useIsInFront } from "@/platform/navigation/screenId";
import { ScreenCovered } from "@/src/utils/useStatusBar";

/**
 * The visible messages, each with its screen. If several parts of a screen show the same message, it's announced once.
 */
const visibleMessages: string[] = [];
/**
 * The screen on which a notice's button was pressed last. The next notice there is announced, and its button gets the
 * focus.
 */
let lastPress: { screen: string | undefined } | undefined;

/** After this time, React has rendered what the press has changed. */
const RENDER_MS = 100;

/** Returns all parents of the view, the nearest first. */
function parentsOf(view: HostInstance | null): HostInstance[] {
  const parent = view?.parentElement as HostInstance | null | undefined;
  return parent ? [parent, ...parentsOf(parent)] : [];
}

export function useNoticeAnnouncement(message: string | undefined) {
  const screen = useContext(ScreenId);
  const isOnTop = useIsInFront();
  const isCovered = useContext(ScreenCovered);
  const isInView = isOnTop && !isCovered;
  const isVisible = useRef(false);
  const button = useRef<View>(null);

  useEffect(() => {
    if (!message || !isInView) return;
    const followsPress = lastPress !== undefined && lastPress.screen === screen;
    const entry = `${screen} ${message}`;
    if (followsPress || !visibleMessages.includes(entry)) announce(message);
    if (followsPress) {
      lastPress = undefined;
      moveScreenReaderFocus(button.current);
    }
    visibleMessages.push(entry);
    isVisible.current = true;
    return () => {
      visibleMessages.splice(visibleMessages.indexOf(entry), 1);
      isVisible.current = false;
    };
  }, [message, isInView, screen]);

  const press = async (action: () => unknown) => {
    const thisPress = { screen };
    const parents = parentsOf(button.current);
    lastPress = thisPress;
    await action();
    await new Promise((resolve) => setTimeout(resolve, RENDER_MS));
    if (lastPress !== thisPress || (screen && !isInFront(screen))) return;
    if (!isVisible.current) return moveScreenReaderFocus(parents.find((parent) => parent.isConnected) ?? null);
    lastPress = undefined;
    announce(message ?? "");
  };
  return {
    /** For the notice's first button. */
    button,
    /** Runs the action of any of the notice's buttons. */
    press,
  };
}
