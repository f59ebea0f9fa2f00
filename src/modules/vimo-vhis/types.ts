// The step-bonus programme's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { PlainFailure } from "@/net/plainFailure";

/** The address of a PDF in each language. */
export type Leaflet = Readonly<Record<string, string>>;

type ByLanguage<T = string> = Readonly<Record<string, T>>;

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
  campaignIntro?: Partial<
    Record<
      "offerTitle" | "trellanProName" | "messageLight" | "messageBold" | "buttonGetStart" | "buttonRNR",
      ByLanguage
    >
  > & { questionButton?: Readonly<Record<string, unknown>> };
  campaignIntroData?: { step?: string; bonusDay?: string };
}

/** What the customer has accepted for one policy. Each plan has terms of its own. */
export interface PolicyConsent {
  policyNumber?: string;
  entityCode?: string;
  planCode?: string;
  version?: string;
  lastUpdateTime?: string;
  isAcceptedJovGoalTnc?: boolean;
  acceptedJovGoalTncTime?: string;
  isAcceptedCorvelTnc?: boolean;
  acceptedCorvelTncTime?: string;
  isAcceptedTivaraTnc?: boolean;
}

/** The customer's consents, as the server keeps them. */
export interface ConsentDocument {
  version?: string;
  policies?: readonly PolicyConsent[];
  isAcceptedAktivoTnc?: boolean;
  acceptedAktivoTncTime?: string;
  lastUpdateTime?: string;
  isAcceptedDisclaimer?: boolean;
  isJoinedJovGoal?: boolean;
  /** The last read has failed. What stands beside it is older. */
  error?: PlainFailure | Readonly<Record<string, never>>;
}

export interface VhisDisclaimerState {
  /** Unset before the first read. */
  disclaimer?: ConsentDocument;
  /** Consents and policies are being read. */
  loadingVhis: boolean;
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
  }
}
