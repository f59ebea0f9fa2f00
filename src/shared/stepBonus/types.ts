// The step-bonus programme's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";

/** The address of a PDF in each language. */
export type Leaflet = Readonly<Record<string, string>>;

type ByLanguage<T = string> = Readonly<Record<string, T>>;

type ConfiguredLink = string | LinkTemplate;

/** The alert of a consent that failed. `error` is its button. */
export interface BonusAlert {
  title?: string;
  content?: string;
  error?: string;
}

/** The terms of the policies that the customer joins with, and of the tracker. */
export interface MultiPolicyTncConfig {
  title?: ByLanguage;
  label?: ByLanguage;
  message?: ByLanguage;
  /** For customers without a policy to join with. */
  nonJovGoalMessage?: ByLanguage;
  subtitle?: ByLanguage;
  /** By entity code and plan: "LHK_CORVEL". */
  jovGoalTnc?: Readonly<Record<string, { deepLink?: ConfiguredLink }>>;
  aktivoTnc?: { title?: ByLanguage; deepLinks?: ByLanguage<ConfiguredLink> };
  /** Gets `policyNumbers` and `entityCodes`. */
  submitButton?: { deepLink?: ConfiguredLink };
}

interface TermsCheckbox {
  tncId: string;
  label?: ByLanguage;
  /** Of the link to the terms. */
  title?: ByLanguage;
  deepLink?: ConfiguredLink;
}

export interface MultiTncButton {
  label?: ByLanguage;
  /** Gets `policyNumber`, `entityCode` and `isRedirectedFromTrackerList`. */
  deepLink?: LinkTemplate;
  /** "closePage": the button opens nothing. */
  actionType?: string;
}

/** Terms that are ticked one by one. */
export interface MultiTncConfig {
  title?: ByLanguage;
  label?: ByLanguage;
  message?: ByLanguage;
  checkboxes?: Readonly<Record<string, TermsCheckbox>> | readonly TermsCheckbox[];
  buttons?: readonly MultiTncButton[];
}

/** What stands above the choice among policies. */
export interface MultiplePoliciesTexts {
  welcomeToJovGoal?: ByLanguage;
  selectPolicy?: ByLanguage;
  note?: ByLanguage;
}

export interface VhisConfig extends FeatureConfig {
  /** By the company's entity code: "LHK". The programme's larger plan has leaflets of its own: "CORVEL_LHK". */
  leafletUrl?: Readonly<Record<string, Leaflet>>;
  disclaimer?: {
    /** Of the stored consents, and of the introduction among what the customer has seen. */
    custKey?: string;
    version?: string;
    setCustomerStateUrl?: string;
  };
  disableJovGoalFeature?: boolean | string;
  /** Where a policy is enrolled, with the places {policyNumber} and {entityCode}. */
  bonusApiUrl?: string;
  bonusErrorAlert?: ByLanguage<BonusAlert>;
  /** The programme's pages, by names such as "intro-deeplink". */
  deeplink?: Readonly<Record<string, ConfiguredLink>>;
  multiPolicyTnc?: MultiPolicyTncConfig;
  multiTnc?: MultiTncConfig;
  multiplePolicies?: MultiplePoliciesTexts;
  /** The hosts whose documents the pages of the rules open with the customer's token. */
  trustedHosts?: readonly string[];
  campaignIntro?: Partial<
    Record<
      "offerTitle" | "trellanProName" | "messageLight" | "messageBold" | "buttonGetStart" | "buttonRNR",
      ByLanguage
    >
  > & { questionButton?: { title?: ByLanguage } };
  campaignIntroData?: { step?: string; bonusDay?: string };
}

/** What the customer has just accepted. */
export interface ConsentRequest {
  policyStates?: readonly Pick<PolicyConsent, "policyNumber" | "isAcceptedJovGoalTnc" | "isAcceptedTivaraTnc">[];
  version: string;
  /** When he did. */
  lastUpdateTime: string;
  /** On his way to the wellness pages: no policy is enrolled. */
  isWellness: boolean;
  isAcceptedAktivoTnc: boolean;
}

export interface VhisDisclaimerState {
  /** Unset before the first read. */
  disclaimer?: ConsentDocument;
  /** Consents and policies are being read. */
  loadingVhis: boolean;
  /** What the customer has accepted is being stored. */
  isConsentOnItsWay?: boolean;
  /** The programme's policies couldn't be read. */
  fetchPoliciesError: boolean;
  error: ConsentDocument["error"] | null;
  version: string;
  lastUpdateTime: string;
  isAcceptedDisclaimer: boolean;
  isJoinedJovGoal: boolean;
  policies: readonly PolicyConsent[];
  isReadyForPopUp: boolean;
  jovGoalPolicies?: readonly PolicyConsent[];
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-vhis"?: { config?: VhisConfig; vhisDisclaimer?: VhisDisclaimerState };
  }
  interface NamedOperations {
    getDisclaimerState(state: RootState): ConsentDocument;
    getJovGoalPolicies(state: RootState): readonly PolicyConsent[];
    getIsGetJovGoalPoliciesSuccess(state: RootState): boolean;
    /** Whether the customer has an account of the wellness pages. So far no feature knows. */
    getIsTivaraAccount(state: RootState): boolean;
  }
}
