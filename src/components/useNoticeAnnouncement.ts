// What stands in the place of something missing is heard when it comes into view, and again by who asks once more. He
// keeps his place, whatever comes there.
import { useContext, useEffect, useRef } from "react";
import type { HostInstance, View } from "react-native";
import { announce } from "@/platform/accessibility/announce";
import { moveScreenReaderFocus } from "@/platform/accessibility/screenReaderFocus";
import { isInFront } from "@/platform/navigation/navigation";
import { ScreenId, useIsInFront } from "@/platform/navigation/screenId";
import { ScreenCovered } from "@/src/utils/useStatusBar";

/** The messages in view, each with its screen. Several parts of one often lack the same, which is said once. */
const standing: string[] = [];
/** Where somebody has pressed a notice's button, and waits for what comes of it. */
let awaited: { screen: string | undefined } | undefined;

/** By then a press that changes something has drawn its place anew. */
const DRAWN_MS = 100;

/** From the nearest one on. */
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
    /** Gets the first button. */
    button,
    /** Carries out what any of them does. */
    press,
  };
}
