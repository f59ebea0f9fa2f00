// The step-bonus programme's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";

/** The addresses of a PDF, by language. */
export type Leaflet = Readonly<Record<string, string>>;

type ByLanguage<T = string> = Readonly<Record<string, T>>;

type ConfiguredLink = string | LinkTemplate;

/** The alert for a consent that couldn't be stored. `error` is the label of its button. */
export interface BonusAlert {
  title?: string;
  content?: string;
  error?: string;
}

/** The page with the terms of the customer's policies and of the tracker. */
export interface MultiPolicyTncConfig {
  title?: ByLanguage;
  label?: ByLanguage;
  message?: ByLanguage;
  /** Replaces `message` for customers without a policy that can join. */
  nonJovGoalMessage?: ByLanguage;
  subtitle?: ByLanguage;
  /** By entity code and plan, such as "LHK_CORVEL". */
  jovGoalTnc?: Readonly<Record<string, { deepLink?: ConfiguredLink }>>;
  aktivoTnc?: { title?: ByLanguage; deepLinks?: ByLanguage<ConfiguredLink> };
  /** Can contain the placeholders `policyNumbers` and `entityCodes`. */
  submitButton?: { deepLink?: ConfiguredLink };
}

interface TermsCheckbox {
  tncId: string;
  label?: ByLanguage;
  /** The text of the link to the terms. */
  title?: ByLanguage;
  deepLink?: ConfiguredLink;
}

export interface MultiTncButton {
  label?: ByLanguage;
  /** Can contain the placeholders `policyNumber`, `entityCode` and `isRedirectedFromTrackerList`. */
  deepLink?: LinkTemplate;
  /** "closePage" if the button only closes the page. */
  actionType?: string;
}

/** The page where the customer ticks several terms one by one. */
export interface MultiTncConfig {
  title?: ByLanguage;
  label?: ByLanguage;
  message?: ByLanguage;
  checkboxes?: Readonly<Record<string, TermsCheckbox>> | readonly TermsCheckbox[];
  buttons?: readonly MultiTncButton[];
}

/** The texts above the list of policies to choose from. */
export interface MultiplePoliciesTexts {
  welcomeToJovGoal?: ByLanguage;
  selectPolicy?: ByLanguage;
  note?: ByLanguage;
}

export interface VhisConfig extends FeatureConfig {
  /**
   * By the company's entity code, such as "LHK". The programme's larger plan has its own leaflets, such as
   * "CORVEL_LHK".
   */
  leafletUrl?: Readonly<Record<string, Leaflet>>;
  disclaimer?: {
    /** The key under which the consents are stored. It's also the introduction's id in the customer's read state. */
    custKey?: string;
    version?: string;
    setCustomerStateUrl?: string;
  };
  disableJovGoalFeature?: boolean | string;
  /** The address that enrols a policy, with the placeholders {policyNumber} and {entityCode}. */
  bonusApiUrl?: string;
  bonusErrorAlert?: ByLanguage<BonusAlert>;
  /** Links to the programme's pages, by names such as "intro-deeplink". */
  deeplink?: Readonly<Record<string, ConfiguredLink>>;
  multiPolicyTnc?: MultiPolicyTncConfig;
  multiTnc?: MultiTncConfig;
  multiplePolicies?: MultiplePoliciesTexts;
  /** Hosts that get the customer's token when the rules pages open a document from there. */
  trustedHosts?: readonly string[];
  campaignIntro?: Partial<
    Record<
      "offerTitle" | "trellanProName" | "messageLight" | "messageBold" | "buttonGetStart" | "buttonRNR",
      ByLanguage
    >
  > & { questionButton?: { title?: ByLanguage } };
  campaignIntroData?: { step?: string; bonusDay?: string };
}

/** The terms that the customer has just accepted. */
export interface ConsentRequest {
  policyStates?: readonly Pick<PolicyConsent, "policyNumber" | "isAcceptedJovGoalTnc" | "isAcceptedTivaraTnc">[];
  version: string;
  /** The time when the customer accepted them. */
  lastUpdateTime: string;
  /** True if the customer accepted them on the way to the wellness pages. Then no policy is enrolled. */
  isWellness: boolean;
  isAcceptedAktivoTnc: boolean;
}

export interface VhisDisclaimerState {
  /** Undefined before the first read. */
  disclaimer?: ConsentDocument;
  /** True while the consents and the policies are being read. */
  loadingVhis: boolean;
  /** True while a consent is being stored. */
  isStoringConsent?: boolean;
  /** True if the programme's policies couldn't be read. */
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
    /** Returns true if the customer has an account for the wellness pages. No feature registers it yet. */
    getIsTivaraAccount(state: RootState): boolean;
  }
}
