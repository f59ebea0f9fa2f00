// The survey feature's part of the state.
import type { FeatureConfig } from "@/framework/state";

/** An intercept's id at the survey service: one for everybody, or one for each language. */
type InterceptId = string | Readonly<Record<string, string | undefined>>;

export interface SurveyConfig extends FeatureConfig {
  interceptIdMapping?: Readonly<Record<string, InterceptId | undefined>>;
  /** The intercepts to evaluate whenever a screen comes into view. */
  autoInterceptScreenMapping?: Readonly<Record<string, readonly string[] | undefined>>;
}

export interface SurveyState {
  /** The service is ready to evaluate intercepts. */
  init: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "qualtrics-analytics"?: { config?: SurveyConfig; "qualtrics-analytics"?: SurveyState };
  }
}
