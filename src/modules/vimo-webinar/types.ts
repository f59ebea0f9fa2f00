// The webinars' settings from the server and their part of the state.
import type { FeatureConfig } from "@/framework/state";

export interface WebinarConfig extends FeatureConfig {
  /** The service that stands for webinars. */
  featureId?: string;
}

export interface WebinarState {
  /** A webinar that the customer hasn't seen can be joined. */
  redDot: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-webinar"?: { config?: WebinarConfig; webinar?: WebinarState };
  }
}
