// The home feature's part of the state, and the operations that other features ask of it by name.
import type { FeatureConfig } from "@/framework/state";
import type { ConsumerLogin, CustomerPolicy, CustomerProfile } from "@/framework/system/types";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { SerializedError } from "@/net/serializeError";
import type { Reminder } from "./reminders";

/** The customer-state store as the home feature reaches it. */
export interface MuleCustStateConfig {
  channel?: string;
  /** Names the webinars that the customer has opened. */
  redDotCustKey?: string;
  /** The address for reading, with "${custKey}" and "${channel}" in it. */
  getApi?: string;
  setApi?: string;
}

export interface HomeConfig extends FeatureConfig {
  getCustomerStateUrl?: string;
  setCustomerStateUrl?: string;
  /** Where the read state is written. */
  channel?: string;
  custKey?: string;
  muleCustState?: MuleCustStateConfig;
  customerApiUrl?: string;
  /** Shows what testers need in the settings. */
  debugInSetting?: boolean;
  /** Opens behind the customer's name and picture. */
  greetingDeepLink?: string | LinkTemplate | null;
  customApi?: { haveReadNewFeature?: { redDotMaxCount?: number } };
}

/** How often something was seen. Older records are the bare id. */
export type ReadStateEntry = string | { id: string; clickCount?: number };

export interface ReadState {
  /** Missing while it's being read, and after that has failed: then nothing may be written over it. */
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
  /** Stays until the sign-out. */
  error?: SerializedError | "";
}

export interface TncDisclaimerState {
  /** The ids of accepted disclaimers, in that order. */
  tncDisclaimerState: { disclaimerIds?: readonly string[] };
}

/** A pop-up banner of the content service. */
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

export interface BannerState {
  home: readonly HomeBanner[];
  error: { err?: string } | SerializedError;
  /** The list that the sheet shows. */
  promoTabState: PromoTabState;
  bottomSheetExpanded: boolean;
  /** The journey whose pop-up shows now. */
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
      banner?: BannerState;
    };
  }
  interface PersistedState {
    "vimo-home-reminders"?: readonly Reminder[] | null;
  }
  interface NamedOperations {
    getReadState(state: RootState): readonly ReadStateEntry[];
    getReadStateIsLoaded(state: RootState): boolean;
    /** How often a thing is new to the customer. */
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
