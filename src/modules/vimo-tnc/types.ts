// Types of the terms that the customer has to accept, and of their record.
import type { SagaGenerator } from "typed-redux-saga";
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

/** A part of a term's text. If it has a link, a press opens it. */
interface TermLabel {
  label?: MultiLanguageText;
  deepLink?: string | LinkTemplate;
}

export interface Term {
  id: string;
  optional?: boolean;
  /** Used as long as the record doesn't contain the term. */
  defaultValue?: YesNo;
  labels?: readonly TermLabel[];
}

type YesNo = "Y" | "N";

/**
 * The customer's answers by the term's id. The record can also contain "DM", the consent to direct marketing, and
 * "PIPL", the consent under China's law on personal data.
 */
export type TncRecord = Readonly<Record<string, YesNo | undefined>>;

export interface TncConfig extends FeatureConfig {
  getCustomerStateUrl?: string;
  setCustomerStateUrl?: string;
  channel?: string;
  /** The record's key in the customer-state store. With a new key, the app asks every customer again. */
  custKey?: string;
  title?: MultiLanguageText;
  buttonLabel?: MultiLanguageText;
  terms?: readonly Term[];
}

/** The customer's record as it was last read or written. It's saved on the phone. */
export interface TncState {
  /** The key under which the record is stored. */
  tncKey: string;
  tncState: TncRecord;
  /** The error of the last read or write that failed. */
  error: unknown;
  /** Local time with offset, to the millisecond, or `NEVER`. */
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
    /** A saga that ends when the customer may continue into the app. */
    askForTerms(): SagaGenerator<boolean>;
  }
}
