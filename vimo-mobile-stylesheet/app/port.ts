// What the kit needs from above and can't import. The system module fills the slots at start, with
// `Object.assign(port, { … })`; until then each of them does no harm.

/** A text in both languages, as the configuration brings it. */
interface LanguageText {
  en?: string;
  zh?: string;
}
export type TagText = string | LanguageText;

/** What the kit says by itself, and only to screen readers. */
export type KitText =
  "UI_SPOKEN_CLOSE" | "UI_SPOKEN_DISMISS" | "UI_SPOKEN_LANGUAGE" | "UI_SPOKEN_LOADING" | "UI_SPOKEN_NEW";

export interface Port {
  /** Reports a press to analytics, with the current screen: the event, the previous screen, the click. */
  tagClick(text: string): void;
  /** The text of a key in the customer's language. */
  t: (key: KitText) => string;
  trackClickBanner(product: string, action: string, planName: string, title: string): void;
  /** Reports a press as `tagClick` does, without the event, and then runs the action. */
  withGaClickCtaBtn(press: { gaText?: TagText; gaEnabled?: boolean; onPress?: () => void }): void;
}

export const port: Port = {
  tagClick() {},
  t: () => "",
  trackClickBanner() {},
  withGaClickCtaBtn: ({ onPress }) => onPress?.(),
};
