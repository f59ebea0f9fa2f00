// The home feature's part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { ConsumerLogin } from "@/framework/system/types";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { ReadStateEntry } from "@/src/utils/redDots";

export interface HomeConfig extends FeatureConfig {
  /** The page that the home screen shows. */
  startPageUrl?: MultiLanguageText;
  /** Shows what testers need in the settings. */
  debugInSetting?: boolean;
}

export interface ReadState {
  features?: readonly ReadStateEntry[];
}

export interface FeaturesState {
  readState: ReadState;
  /** The last read has ended, well or not. */
  readStateIsLoaded: boolean;
}

export interface CustomerState {
  /** Empty until the customer's record has come. */
  customer: ConsumerLogin;
}

export interface BannerState {
  /** The journey whose pop-up shows now. */
  activeOverlayName?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-home-revamp"?: {
      config?: HomeConfig;
      features?: FeaturesState;
      customer?: CustomerState;
      banner?: BannerState;
    };
  }
  interface NamedOperations {
    getReadState(state: RootState): readonly ReadStateEntry[];
    /** How often a thing is new to the customer. */
    getDefaultRedDotMaxCount(state: RootState): number;
  }
}
