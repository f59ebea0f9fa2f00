// The webinars' settings from the server and their part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

export interface WebinarConfig extends FeatureConfig {
  /** The service that stands for webinars. */
  featureId?: string;
  webinarListApi?: string;
  /** Seconds during which the stored list does. */
  webinarListCacheTime?: number;
  /** The page with all webinars. */
  deepLink?: string | LinkTemplate;
}

/** Dates are "YYYY-MM-DD", times "HH:mm:ss". */
export interface WebinarEvent {
  campaignId: string;
  /** The service's clock when it answered. */
  systemTime?: string;
  enrolmentStartDate?: string;
  enrolmentStartTime?: string;
  enrolmentEndDate?: string;
  enrolmentEndTime?: string;
}

export interface WebinarList {
  retrieveWebinarResponse?: readonly WebinarEvent[];
}

export interface WebinarState {
  data: WebinarList;
  /** A webinar that the customer hasn't seen can be joined. */
  redDot: boolean;
  error?: unknown;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-webinar"?: { config?: WebinarConfig; webinar?: WebinarState };
  }
}
