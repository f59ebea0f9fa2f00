// The survey feature's part of the state.
import type { FeatureConfig } from "@/framework/state";

/**
 * The id of an intercept, which is the survey service's rule for when to show a survey. There is one id for all
 * languages, or one for each.
 */
type InterceptId = string | Readonly<Record<string, string | undefined>>;

export interface SurveyConfig extends FeatureConfig {
  interceptIdMapping?: Readonly<Record<string, InterceptId | undefined>>;
  /** The intercepts to evaluate each time a screen is shown, by the screen's path. */
  autoInterceptScreenMapping?: Readonly<Record<string, readonly string[] | undefined>>;
}

export interface SurveyState {
  /** True if the service is ready to evaluate intercepts. */
  init: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "qualtrics-analytics"?: { config?: SurveyConfig; "qualtrics-analytics"?: SurveyState };
  }
}
