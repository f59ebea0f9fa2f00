// The privileges feature's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { ConfiguredLink, OfferBanner, OfferDetails } from "./privilegesTypes";

export const TAB_STATE_EVENTS = "events";
export const TAB_STATE_OFFERS = "offers";
export type TabState = typeof TAB_STATE_EVENTS | typeof TAB_STATE_OFFERS;

/** The offer that pops up over the home screen. */
export interface OfferOverlay {
  id?: string;
  /** The name of a built-in picture, or an address. */
  image?: string;
  messageHtml?: MultiLanguageText;
  btnLabel?: MultiLanguageText;
  redDotMaxCount?: number;
}

/** A form in which customers ask for a call from a consultant. */
export interface LeadFormConfig {
  submissionUrl?: string;
  title?: Readonly<Record<string, string>>;
  messageHtml?: MultiLanguageText;
  disclaimer?: MultiLanguageText;
  successPage?: {
    /** Only `host` is used. It holds the whole path. */
    deepLink?: LinkTemplate;
    ctaDeepLink?: ConfiguredLink;
  };
}

export interface MyPrivilegesConfig extends FeatureConfig {
  ui?: FeatureConfig["ui"] & {
    /** The number of visits after which the tab's red dot disappears. */
    bottomTab?: { redDotMaxCount?: number };
  };
  privileges?: { sections?: readonly { additionalCards?: readonly string[] }[] };
  offers?: { offerDetails?: readonly OfferDetails[]; offerBanner?: readonly OfferBanner[] };
  overlay?: OfferOverlay;
  leadGeneration?: LeadFormConfig;
  meetOurConsultant?: LeadFormConfig;
  vorneApiUrl?: string;
  /** Shows a row for testers on the settings screen. */
  goGreenSurveyDebugInSetting?: boolean;
}

/** The customer's status in an offer to which they can invite friends. */
export interface ReferralEnrollmentEntry {
  loading?: boolean;
  /** "Y" if the customer may take part. */
  eligible?: string;
  /** "Enrolled" if they have taken part. */
  campaignStatus?: string;
  referralCode?: string;
}

/** The customer's purchases from partners. */
export interface VendorPurchaseStatusReply {
  retrievePurchaseStatus?: {
    vendors?: readonly { vendorId?: string; purchaseStatus?: string; productCode?: string }[];
    /** Only in error responses. */
    reasonCode?: string;
  };
}

export interface PrivilegesState {
  /** The partners' modules whose `detailsPageInfo` is loading. */
  awaitedPageInfo: readonly string[];
  vimoHomeRevampAppeared: boolean;
  /** The campaign forms that the customer has sent. */
  SubmittedForm: Readonly<Record<string, unknown>>;
  /** The list that the tab shows. */
  tabState: TabState;
  referralEnrollmentState?: Readonly<Record<string, ReferralEnrollmentEntry>>;
  modulesToRender?: { err: unknown };
  /** By module name. */
  detailsPageInfo?: Readonly<Record<string, VendorPurchaseStatusReply>>;
}

/** The outcome of the last request for a call. Both forms share it. */
export interface MeetOurConsultantState {
  isSubmitting?: boolean;
  error?: object;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-my-privileges"?: {
      config?: MyPrivilegesConfig;
      privileges?: PrivilegesState;
      meetOurConsultant?: MeetOurConsultantState;
    };
  }
  interface NamedOperations {
    getMyPrivilegesRedDotMaxCount(state: RootState): number;
    getMyPrivilegesOverlayRedDotMaxCount(state: RootState): number;
  }
}
