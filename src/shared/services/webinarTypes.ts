// The webinars' settings from the server and their part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

export interface WebinarConfig extends FeatureConfig {
  /** The id of the webinar service. */
  featureId?: string;
  webinarListApi?: string;
  /** How long the stored list is used, in seconds. */
  webinarListCacheTime?: number;
  /** The link to the page with all webinars. */
  deepLink?: string | LinkTemplate;
}

/** Dates are "YYYY-MM-DD", times "HH:mm:ss". */
export interface WebinarEvent {
  campaignId: string;
  /** The service's time when it responded. */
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
  /** True if there is an open webinar that the customer hasn't seen. */
  redDot: boolean;
  error?: unknown;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-webinar"?: { config?: WebinarConfig; webinar?: WebinarState };
  }
}
