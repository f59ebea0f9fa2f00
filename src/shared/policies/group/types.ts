// The employee-benefit feature's settings from the server and its part of the state.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";
import type { Policy } from "../policyLists";
import type { ClaimOffer, UnsentClaims } from "./claimTypes";
import type { EbDocumentState } from "./documentReducer";

/** One of a policy's services. */
export interface EbFeature {
  id: string;
  label?: MultiLanguageText;
  /** What opens it: a screen of this feature, or the entry to a claim. */
  type?: "screen" | "function";
  screen?: { screen?: string };
  function?: string;
  isHideBottomTabs?: boolean;
}

export interface ClaimTerms {
  title?: MultiLanguageText;
  /** The paragraphs of each language. */
  description?: Readonly<Record<string, readonly { text: string }[]>>;
}

export interface MakeAClaimLabels {
  typeSelectionTitle?: MultiLanguageText;
  typeSelectionOutpatientTitle?: MultiLanguageText;
  typeSelectionOutpatientDesc?: MultiLanguageText;
  typeSelectionInpatientTitle?: MultiLanguageText;
  typeSelectionInpatientDesc?: MultiLanguageText;
  /** Of Hong Kong and of Macau. */
  tnc?: { hk?: ClaimTerms; ma?: ClaimTerms };
}

/** The addresses of the claims' service. All but the last have places to fill. */
export interface ClaimAddresses {
  dependentsApiUrl?: string;
  consultationTypesApiUrl?: string;
  diagnosisListApiUrl?: string;
  submitClaimApiUrl?: string;
}

export interface EbConfig extends LineConfig {
  welcomeMessage?: string;
  /** The older service for documents. */
  apiUrl?: string;
  /** Takes the documents of claims that were made on web pages. */
  ebUploadDocUrl?: string;
  claimsubmit?: ClaimAddresses;
  /** Tells the details of a policy. */
  vorneApiUrl?: string;
  ui?: LineConfig["ui"] & { featureList?: readonly EbFeature[] };
  /** The host of the links behind the tiles of a policy's services. */
  ebDeeplinkUrl?: string;
  makeAClaimLabels?: MakeAClaimLabels;
  bannerApiBaseUrl?: string;
}

/** What the service tells of one policy. */
export interface PolicyDetail {
  policyNumber?: string;
  certificateNumber?: string;
  partyRoleStartDate?: string;
  insured?: readonly { englishName?: string }[];
  /** The ids of its services. */
  features?: readonly string[];
}

/** What the service knows a policy by. */
export type PolicyDetailRequest = Pick<Policy, "policyNumber" | "certificateNumber" | "dependentNumber" | "entityCode">;

export interface EbPolicyState extends PolicyLineState {
  data: {
    detail: PolicyDetail;
    /** The policy that the details are for. */
    policy?: PolicyDetailRequest;
    isNoPolicyFound?: boolean;
  };
  selectedList: readonly Policy[] | null;
  /** The details are on their way. */
  isLoading: boolean;
}

/** A tip that slides in over a page. */
export interface FloatingBanner {
  text?: string;
  landingUrl?: string;
  backgroundColor?: string;
}
/** A speech bubble over a page. */
export interface SpeechBanner {
  text?: string;
  ctaButtonText?: string;
  closeText?: string;
  landingUrl?: string;
}
/** A panel over the claim history. */
export interface ClaimHistoryBanner {
  title?: string;
  content?: string;
  ctaButtonText?: string;
  landingUrl?: string;
  icon?: string;
}

/** A card under a claim that was sent. */
export interface StaticBanner {
  text?: string;
  image?: string;
  ctaButtonText?: string;
  landingUrl?: string;
}

/** What the banner service gave for each page. Empty records stand for no banner. */
export interface EbBannerState {
  error?: object;
  policyDetails?: FloatingBanner;
  checkCoverage?: FloatingBanner;
  claimHistoryBanner?: ClaimHistoryBanner;
  claimHistorySpeechPopup?: SpeechBanner;
  claimSubmission?: StaticBanner;
  webinar?: SpeechBanner;
  /** The policies that they are for, by the request. */
  owners?: Readonly<Record<string, object>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb"?: {
      config?: EbConfig;
      policy?: Partial<EbPolicyState>;
      /** By the claim's id. */
      claim?: Readonly<Record<string, ClaimOffer>>;
      document?: EbDocumentState;
      banner?: EbBannerState;
    };
  }
  interface PersistedState {
    "vimo-eb-claims"?: UnsentClaims;
  }
}
