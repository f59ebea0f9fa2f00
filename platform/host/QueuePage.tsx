// Shows the waiting room. Asks for the customer's place again and again until it's their turn.
import { useEffect, useEffectEvent, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import type { QueueResult } from "../vendors/waitingRoom";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { FullPage } from "./FullPage";

export interface QueuePlace extends QueueResult {
  /** The number of customers ahead. */
  before: number;
}

interface QueuePageProps {
  before: number;
  language: string;
  /**
   * May reject: the page then keeps the last number and asks again at the next tick.
   */
  ask(): Promise<QueuePlace>;
  /**
   * Called for any state other than "Waiting", so the receiver has to look at `place.state`
   * itself.
   */
  onTurn(place: QueuePlace): void;
  onClose(): void;
}

const ASK_AGAIN_MS = 1500;

const english = {
  title: "You are in the queue",
  close: "Leave",
  before: "customers before you",
  hint: "Many people are using our services right now. Please keep this page open: it takes you on as soon as it's your turn.",
};
/**
 * `typeof english` makes the compiler demand the same keys, so a text added to one language can't
 * be forgotten in the other.
 */
const chinese: typeof english = {
  title: "您正在輪候",
  close: "離開",
  before: "位客戶在您之前",
  hint: "現時使用服務的人數較多。請保持此頁面開啟，輪到您時會自動繼續。",
};

export function QueuePage({ before, language, ask, onTurn, onClose }: QueuePageProps) {
  // The prop is just the first number to show. Later ones come from the answers, not from new
  // props.
  const [ahead, setAhead] = useState(before);
  // Matches the beginning of the code, so "zh" and "zh-HK" both give Chinese. Other languages fall
  // back to English.
  const texts = language.startsWith("zh") ? chinese : english;

  // Takes a function instead of a boolean, because the value must be read after the request, not
  // when it starts.
  const askAgain = useEffectEvent(async (isOpen: () => boolean) => {
    // If a request fails, the customer keeps their place in the queue.
    const place = await ask().catch(() => undefined);
    // The customer may have left while the request was running. A late answer must then not take
    // them on.
    if (!place || !isOpen()) return;
    if (place.state === "Waiting") setAhead(place.before);
    else onTurn(place);
  });

  // The first request goes out after 1500 ms, not at once; until then, the page shows the number
  // it was opened with. The cleanup stops the timer and also sets `isOpen`, because clearing the
  // timer doesn't stop a request that is already on its way.
  useEffect(() => {
    let isOpen = true;
    const timer = setInterval(() => askAgain(() => isOpen), ASK_AGAIN_MS);
    return () => {
      isOpen = false;
      clearInterval(timer);
    };
  }, []);

  // The "status" role lets screen readers announce a new number without moving the focus. The
  // number is formatted the English way in both languages: 12345 becomes "12,345".
  return (
    <FullPage title={texts.title} close={texts.close} onClose={onClose}>
      <View style={styles.content}>
        <ActivityIndicator size="large" color={colours.accent} />
        <View role="status" style={styles.place}>
          <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.number]}>
            {ahead.toLocaleString("en")}
          </ScaledText>
          <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.text]}>
            {texts.before}
          </ScaledText>
        </View>
        <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.text, styles.hint]}>
          {texts.hint}
        </ScaledText>
      </View>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24, padding: 32 },
  place: { alignItems: "center" },
  number: { fontSize: 56, lineHeight: 64, color: colours.accent },
  text: { fontSize: 17, lineHeight: 24, textAlign: "center" },
  hint: { maxWidth: 340, color: colours.softText },
});
