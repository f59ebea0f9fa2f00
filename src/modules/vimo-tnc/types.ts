// The terms that the customer has to accept, and the record of what he accepted.
import type { SagaGenerator } from "typed-redux-saga";
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

/** A piece of a term's text. One with a link opens it. */
interface TermLabel {
  label?: MultiLanguageText;
  deepLink?: string | LinkTemplate;
}

export interface Term {
  id: string;
  optional?: boolean;
  /** Holds while the record says nothing of the term. */
  defaultValue?: YesNo;
  labels?: readonly TermLabel[];
}

type YesNo = "Y" | "N";

/** By the term's id. Beside the terms it may hold "DM", the consent to direct marketing, and "PIPL". */
export type TncRecord = Readonly<Record<string, YesNo | undefined>>;

export interface TncConfig extends FeatureConfig {
  getCustomerStateUrl?: string;
  setCustomerStateUrl?: string;
  channel?: string;
  /** Names the record in the customer-state store. A new key asks every customer again. */
  custKey?: string;
  title?: MultiLanguageText;
  buttonLabel?: MultiLanguageText;
  terms?: readonly Term[];
}

/** The customer's record as last read or written, saved on the device. */
export interface TncState {
  /** The key that the record was stored under. */
  tncKey: string;
  tncState: TncRecord;
  /** Of the last reading or writing that failed. */
  error: unknown;
  /** Local time with offset, to the millisecond. */
  tncStateFetchTime: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-tnc"?: { config?: TncConfig };
  }
  interface PersistedState {
    "vimo-tnc"?: TncState;
  }
  interface NamedOperations {
    getTncState(state: RootState): TncRecord;
    /** Creates the action that replaces the customer's record. */
    putTncStateRequest(record: TncRecord): Action;
    /** A workflow that ends once the customer may go on into the app. */
    askForTerms(): SagaGenerator<boolean>;
  }
}
