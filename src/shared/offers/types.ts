// The privileges feature's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { ConfiguredLink, OfferBanner, OfferDetails } from "./privilegesTypes";

export const TAB_STATE_EVENTS = "events";
export const TAB_STATE_OFFERS = "offers";
export type TabState = typeof TAB_STATE_EVENTS | typeof TAB_STATE_OFFERS;

/** The offer that comes up over the home screen. */
export interface OfferOverlay {
  id?: string;
  /** A picture of ours, or its address. */
  image?: string;
  messageHtml?: MultiLanguageText;
  btnLabel?: MultiLanguageText;
  redDotMaxCount?: number;
}

/** A form that asks a consultant to call back. */
export interface LeadFormConfig {
  submissionUrl?: string;
  title?: Readonly<Record<string, string>>;
  messageHtml?: MultiLanguageText;
  disclaimer?: MultiLanguageText;
  successPage?: {
    /** Its host holds the whole path. */
    deepLink?: LinkTemplate;
    ctaDeepLink?: ConfiguredLink;
  };
}

export interface MyPrivilegesConfig extends FeatureConfig {
  ui?: FeatureConfig["ui"] & {
    /** How often the customer opens the tab before its red dot goes. */
    bottomTab?: { redDotMaxCount?: number };
  };
  privileges?: { sections?: readonly { additionalCards?: readonly string[] }[] };
  offers?: { offerDetails?: readonly OfferDetails[]; offerBanner?: readonly OfferBanner[] };
  overlay?: OfferOverlay;
  leadGeneration?: LeadFormConfig;
  meetOurConsultant?: LeadFormConfig;
  vorneApiUrl?: string;
  /** Puts a row for testers into the settings. */
  goGreenSurveyDebugInSetting?: boolean;
}

/** Whether a friend can be invited. */
export interface ReferralEnrollmentEntry {
  loading?: boolean;
  /** "Y": the customer may take part. */
  eligible?: string;
  /** "Enrolled": he has. */
  campaignStatus?: string;
  referralCode?: string;
}

/** What the customer has bought from partners. */
export interface VendorPurchaseStatusReply {
  retrievePurchaseStatus?: {
    vendors?: readonly { vendorId?: string; purchaseStatus?: string; productCode?: string }[];
    /** Only in refusals. */
    reasonCode?: string;
  };
}

export interface PrivilegesState {
  /** The modules whose stage is being asked for. */
  awaitedPageInfo: readonly string[];
  vimoHomeRevampAppeared: boolean;
  /** The campaigns' forms that the customer has sent. */
  SubmittedForm: Readonly<Record<string, unknown>>;
  /** The list that shows. */
  tabState: TabState;
  referralEnrollmentState?: Readonly<Record<string, ReferralEnrollmentEntry>>;
  modulesToRender?: { err: unknown };
  /** By module. */
  detailsPageInfo?: Readonly<Record<string, VendorPurchaseStatusReply>>;
}

/** How the last lead fared, whichever form it came from. */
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
