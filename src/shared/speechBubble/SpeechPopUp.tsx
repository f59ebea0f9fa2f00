// A speech bubble that appears after a while, may disappear by itself, and can be closed. It's at the bottom right of
// its container, above the other content.
import { throttle } from "es-toolkit/function/throttle";
import { useEffect, useRef, useState } from "react";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import type { SpeechBubbleItem } from "@/framework/system/types";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { speechBubbleId } from "./content";
import { followLink } from "./followLink";
import { countFittingLines, SpeechBubble } from "./SpeechBubble";
import { trackSpeechBubbleFirebase } from "./trackSpeechBubbleFirebase";

export interface SpeechPopUpEvents {
  onAutoAppear?(): void;
  onAutoDisappear?(): void;
}

interface Props extends SpeechPopUpEvents {
  bannerContent: SpeechBubbleItem;
  language: string;
  display?: boolean;
  /** The maximum height. Longer texts are cut off. If there isn't room for two lines, the bubble isn't shown. */
  maxHeight?: number;
  onClose?(sbId: string, closeMode: string | number, bannerContent: SpeechBubbleItem): void;
}

const NO_LIMIT = Number.POSITIVE_INFINITY;

const toMs = (seconds: string | number | undefined) => (Number(seconds) || 0) * 1000;

/**
 * Shows and hides the bubble after the configured times. These start again when the bubble changes, and when `isOn`
 * becomes true.
 */
function useTiming(isOn: boolean, bubble: SpeechBubbleItem, name: string, events: SpeechPopUpEvents) {
  const [isShown, setShown] = useState(false);
  const latest = useRef(events);
  latest.current = events;

  useEffect(() => {
    if (!isOn) return;
    const disappear = () => {
      setShown(false);
      latest.current.onAutoDisappear?.();
    };
    const appear = () => {
      setShown(true);
      store.dispatch(trackSpeechBubbleFirebase(name, "display"));
      const dismissAfter = toMs(bubble.dismissAfterSecond);
      if (dismissAfter > 0) timer = setTimeout(disappear, dismissAfter);
      latest.current.onAutoAppear?.();
    };
    let timer = setTimeout(appear, Math.max(toMs(bubble.appearAfterSecond), 1000));
    return () => {
      clearTimeout(timer);
      setShown(false);
    };
  }, [isOn, bubble, name]);

  return [isOn && isShown, () => setShown(false)] as const;
}

export function SpeechPopUp({
  bannerContent,
  language,
  display = true,
  maxHeight = NO_LIMIT,
  onClose,
  ...events
}: Props) {
  const title = bannerContent.headerTitle || (language.toLowerCase() === "en" ? "DO YOU KNOW" : "你知道嗎?");
  const name = `${title}|${bannerContent.content}`;
  const lines = countFittingLines(maxHeight);
  const isOn = display && lines > 0 && bannerContent.bubbleSwitch !== false;
  const [isShown, hide] = useTiming(isOn, bannerContent, name, events);
  // If several links are pressed within a second, the first one opens at once, and the last one after that second.
  const [throttled] = useState(() => throttle((act: () => void) => act(), 1000));
  useEffect(() => () => throttled.cancel(), [throttled]);

  const follow = (link: string | undefined, text: string) => {
    if (!link) return;
    throttled(() => {
      store.dispatch(trackSpeechBubbleFirebase(name, "click", text));
      followLink(link, language);
    });
  };
  const close = (text: string) => {
    store.dispatch(trackSpeechBubbleFirebase(name, "click", text, ScreenIdStack.getCurrentScreenId()));
    hide();
    onClose?.(speechBubbleId(bannerContent), bannerContent.closeMode ?? "forever", bannerContent);
  };
  return (
    <LiveRegion
      role="status"
      says={isShown ? `${title}. ${bannerContent.content}` : ""}
      pointerEvents="box-none"
      style={styles.place}
    >
      {isShown && (
        // The bubble is on nearly all pages. An error in it must not crash them.
        <ErrorBoundary name="The speech bubble">
          <SpeechBubble
            title={title}
            lines={lines}
            bubble={bannerContent}
            language={language}
            onFollow={follow}
            onClose={close}
          />
        </ErrorBoundary>
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({ place: { position: "absolute", right: 32, bottom: 0, width: 255, zIndex: 1 } });
