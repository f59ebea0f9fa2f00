// The employee-benefit feature's settings from the server and its part of the state.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";
import type { Policy } from "../policyTypes";
import type { ClaimChoices, UnsentClaims } from "./claimTypes";
import type { EbDocumentState } from "./documentReducer";

/** One of a policy's services. */
export interface EbFeature {
  id: string;
  label?: MultiLanguageText;
  /** The service opens a screen of this feature ("screen"), or starts a claim ("function"). */
  type?: "screen" | "function";
  screen?: { screen?: string };
  function?: string;
  isHideBottomTabs?: boolean;
}

export interface ClaimTerms {
  title?: MultiLanguageText;
  /** The paragraphs, by language. */
  description?: Readonly<Record<string, readonly { text: string }[]>>;
}

export interface MakeAClaimLabels {
  typeSelectionTitle?: MultiLanguageText;
  typeSelectionOutpatientTitle?: MultiLanguageText;
  typeSelectionOutpatientDesc?: MultiLanguageText;
  typeSelectionInpatientTitle?: MultiLanguageText;
  typeSelectionInpatientDesc?: MultiLanguageText;
  /** The terms for Hong Kong and for Macau. */
  tnc?: { hk?: ClaimTerms; ma?: ClaimTerms };
}

/** The addresses of the claims service. All but the last have placeholders. */
export interface ClaimAddresses {
  dependentsApiUrl?: string;
  consultationTypesApiUrl?: string;
  diagnosisListApiUrl?: string;
  submitClaimApiUrl?: string;
}

export interface EbConfig extends LineConfig {
  welcomeMessage?: string;
  /** The address of the older service for documents. */
  apiUrl?: string;
  /** The address for uploads of documents for claims on web pages. */
  ebUploadDocUrl?: string;
  claimsubmit?: ClaimAddresses;
  /** The address of the service for a policy's details. */
  vorneApiUrl?: string;
  ui?: LineConfig["ui"] & { featureList?: readonly EbFeature[] };
  /** The host of the links that the tiles of a policy's services open. */
  ebDeeplinkUrl?: string;
  makeAClaimLabels?: MakeAClaimLabels;
  bannerApiBaseUrl?: string;
}

/** A policy's details, as the service sends them. */
export interface PolicyDetail {
  policyNumber?: string;
  certificateNumber?: string;
  partyRoleStartDate?: string;
  insured?: readonly { englishName?: string }[];
  /** The ids of the policy's services. */
  features?: readonly string[];
}

/** The fields by which the service identifies a policy. */
export type PolicyDetailRequest = Pick<Policy, "policyNumber" | "certificateNumber" | "dependentNumber" | "entityCode">;

export interface EbPolicyState extends PolicyLineState {
  data: {
    detail: PolicyDetail;
    /** The policy that the details are for. */
    policy?: PolicyDetailRequest;
    isNoPolicyFound?: boolean;
  };
  selectedList: readonly Policy[] | null;
  /** True while the details load. */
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

/** A card below a claim that was just sent. */
export interface StaticBanner {
  text?: string;
  image?: string;
  ctaButtonText?: string;
  landingUrl?: string;
}

/** The banners for each page. An empty object means that there is none. */
export interface EbBannerState {
  error?: object;
  policyDetails?: FloatingBanner;
  checkCoverage?: FloatingBanner;
  claimHistoryBanner?: ClaimHistoryBanner;
  claimHistorySpeechPopup?: SpeechBanner;
  claimSubmission?: StaticBanner;
  webinar?: SpeechBanner;
  /** The policies that the banners are for, by the type of the action that requested them. */
  owners?: Readonly<Record<string, object>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb"?: {
      config?: EbConfig;
      policy?: Partial<EbPolicyState>;
      /** By the claim's id. */
      claim?: Readonly<Record<string, ClaimChoices>>;
      document?: EbDocumentState;
      banner?: EbBannerState;
    };
  }
  interface PersistedState {
    "vimo-eb-claims"?: UnsentClaims;
  }
}
