// The intro's settings from the server, and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { MultiLanguageText } from "@/net/multiLanguage";

interface TextRun {
  text?: string;
  highlighted?: boolean;
}

export interface IntroSlide {
  /** The key of one of the app's own animations. */
  image?: string;
  /** The text in each language, in pieces that can be highlighted. */
  description?: Readonly<Record<string, readonly TextRun[]>>;
}

export interface IntroConfig extends FeatureConfig {
  slides?: readonly IntroSlide[];
  skip?: MultiLanguageText;
  getStarted?: MultiLanguageText;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-intro"?: { config?: IntroConfig };
  }
}
