// Functions that the UI kit needs from higher layers, but can't import. The system feature sets them at the start, with
// `Object.assign(hostFunctions, { … })`. Until then, the defaults do no harm.

/** A text from the configuration, in both languages. */
interface LanguageText {
  en?: string;
  zh?: string;
}
export type TagText = string | LanguageText;

/** The texts that the UI kit adds by itself. They are only for screen readers. */
export type KitText =
  "UI_SPOKEN_CLOSE" | "UI_SPOKEN_DISMISS" | "UI_SPOKEN_LANGUAGE" | "UI_SPOKEN_LOADING" | "UI_SPOKEN_NEW";

export interface HostFunctions {
  /**
   * Reports a press on the current screen: sends an analytics event, tracks the click, and records the screen as the
   * previous one.
   */
  tagClick(text: string): void;
  /** Returns the text in the customer's language. */
  t: (key: KitText) => string;
  trackClickBanner(product: string, action: string, planName: string, title: string): void;
  /** Tracks a press and records the screen like `tagClick`, but sends no analytics event. Then calls `onPress`. */
  withGaClickCtaBtn(press: { gaText?: TagText; gaEnabled?: boolean; onPress?: () => void }): void;
}

export const hostFunctions: HostFunctions = {
  tagClick() {},
  t: () => "",
  trackClickBanner() {},
  withGaClickCtaBtn: ({ onPress }) => onPress?.(),
};
