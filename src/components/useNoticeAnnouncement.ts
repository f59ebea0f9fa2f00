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
const standing: string[] = [];
/**
 * The screen on which a notice's button was pressed last. The next notice there is announced, and its button gets the
 * focus.
 */
let awaited: { screen: string | undefined } | undefined;

/** After this time, React has rendered what the press has changed. */
const DRAWN_MS = 100;

/** Returns all parents of the view, the nearest first. */
function placesAround(view: HostInstance | null): HostInstance[] {
  const place = view?.parentElement as HostInstance | null | undefined;
  return place ? [place, ...placesAround(place)] : [];
}

export function useNoticeAnnouncement(message: string | undefined) {
  const screen = useContext(ScreenId);
  const isOnTop = useIsInFront();
  const isCovered = useContext(ScreenCovered);
  const isInView = isOnTop && !isCovered;
  const isStanding = useRef(false);
  const button = useRef<View>(null);

  useEffect(() => {
    if (!message || !isInView) return;
    const isAwaited = awaited !== undefined && awaited.screen === screen;
    const entry = `${screen} ${message}`;
    if (isAwaited || !standing.includes(entry)) announce(message);
    if (isAwaited) {
      awaited = undefined;
      moveScreenReaderFocus(button.current);
    }
    standing.push(entry);
    isStanding.current = true;
    return () => {
      standing.splice(standing.indexOf(entry), 1);
      isStanding.current = false;
    };
  }, [message, isInView, screen]);

  const press = async (ask: () => unknown) => {
    const question = { screen };
    const places = placesAround(button.current);
    awaited = question;
    await ask();
    await new Promise((resolve) => setTimeout(resolve, DRAWN_MS));
    if (awaited !== question || (screen && !isInFront(screen))) return;
    if (!isStanding.current) return moveScreenReaderFocus(places.find((place) => place.isConnected) ?? null);
    awaited = undefined;
    announce(message ?? "");
  };
  return {
    /** For the notice's first button. */
    button,
    /** Runs the action of any of the notice's buttons. */
    press,
  };
}
