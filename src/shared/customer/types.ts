// Types of the home feature: its settings, its state, and its operations for other features.
import type { FeatureConfig } from "@/framework/state";
import type { ConsumerLogin, CustomerPolicy, CustomerProfile } from "@/framework/system/types";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { SerializedError } from "@/net/serializeError";
import type { Reminder } from "./reminders";

/** The home feature's access to the customer-state store. */
export interface MuleCustStateConfig {
  channel?: string;
  /** The key that stores which webinars the customer has opened. */
  redDotCustKey?: string;
  /** The address for reading, with the placeholders "${custKey}" and "${channel}". */
  getApi?: string;
  setApi?: string;
}

export interface HomeConfig extends FeatureConfig {
  getCustomerStateUrl?: string;
  setCustomerStateUrl?: string;
  /** The channel to which the read state is written in the customer-state store. */
  channel?: string;
  custKey?: string;
  muleCustState?: MuleCustStateConfig;
  customerApiUrl?: string;
  /** True if the settings page shows the tools for testers. */
  debugInSetting?: boolean;
  /** Opens when the customer presses their name or picture. */
  greetingDeepLink?: string | LinkTemplate | null;
  customApi?: { haveReadNewFeature?: { redDotMaxCount?: number } };
}

/** How often the customer has seen something. Older entries are only its id. */
export type ReadStateEntry = string | { id: string; clickCount?: number };

export interface ReadState {
  /** Missing during a read and after a failed one. Don't write the read state then. */
  features?: readonly ReadStateEntry[];
}

export interface FeaturesState {
  readState: ReadState;
  /** True once the last read has ended, with or without success. */
  readStateIsLoaded: boolean;
}

export interface CustomerState {
  /** Empty until the customer's record has loaded. Right after the PIN it's the saved copy, without policies. */
  customer: ConsumerLogin;
  error: { error?: SerializedError };
}

export interface WebinarRedDot {
  featureId: string;
  clickCount: number;
}

/** The webinars that the customer has opened. */
export interface WebinarRedDots {
  features?: readonly WebinarRedDot[];
}

export interface MuleCustState {
  redDot?: WebinarRedDots;
  /** Set by a failed read. The next successful one clears it. */
  error?: SerializedError | "";
}

export interface TncDisclaimerState {
  /** The ids of the accepted disclaimers, in the order in which they were accepted. */
  tncDisclaimerState: { disclaimerIds?: readonly string[] };
}

/** A pop-up banner from the content service. */
export interface HomeBanner {
  title?: string;
  desc?: string;
  ctaButtonText?: string;
  imgUrl: string;
  bubbleSwitch?: boolean;
  discountText1?: string;
  discountText2?: string;
  discountText3?: string;
  deeplink: string;
}

export const PROMO_TAB_STATE_EVENTS = "events";
export const PROMO_TAB_STATE_OFFERS = "offers";
export type PromoTabState = typeof PROMO_TAB_STATE_EVENTS | typeof PROMO_TAB_STATE_OFFERS;

export interface HomeBannerState {
  home: readonly HomeBanner[];
  error: { err?: string } | SerializedError;
  /** The list that the sheet shows. */
  promoTabState: PromoTabState;
  bottomSheetExpanded: boolean;
  /** The name of the pop-up that the home screen shows now. */
  activeOverlayName?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-home-revamp"?: {
      config?: HomeConfig;
      features?: FeaturesState;
      customer?: CustomerState;
      tncDisclaimerState?: TncDisclaimerState;
      muleCustState?: MuleCustState;
      banner?: HomeBannerState;
    };
  }
  interface PersistedState {
    "vimo-home-reminders"?: readonly Reminder[] | null;
  }
  interface NamedOperations {
    getReadState(state: RootState): readonly ReadStateEntry[];
    getReadStateIsLoaded(state: RootState): boolean;
    /** Returns how often the customer has to see something before its red dot disappears. */
    getDefaultRedDotMaxCount(state: RootState): number;
    getCustomerProfile(state: RootState): CustomerProfile;
    getCustomerLobs(state: RootState): readonly string[];
    getCustomerZestraFlag(state: RootState): string;
    getCustomerFeatures(state: RootState): readonly string[];
    getCustomerPolicies(state: RootState): readonly CustomerPolicy[];
    getCustomerEntityCodes(state: RootState): readonly (string | undefined)[];
    getReadTncDisclaimerIds(state: RootState): readonly string[];
  }
}
