// Actions for links that open or accept the step bonus's terms, or open its dashboard.
import { createAction } from "@reduxjs/toolkit";
import type { Origin } from "@/platform/links/links";

const type = (name: string) => `app/vimo-vhis/actions/deepLinkActions/${name}`;

export interface VhisLink {
  componentId: string;
  url: string;
  origin: Origin;
}

const link = (name: string) =>
  createAction(type(name), (componentId: string, url: string, origin: Origin = "outside"): { payload: VhisLink } => ({
    payload: { componentId, url, origin },
  }));

export type VhisLinkAction = ReturnType<ReturnType<typeof link>>;

/** Returns the current time, such as "2026-12-23T16:05:09Z". */
const utcTime = () => new Date().toISOString().replace(/\.\d+Z$/, "Z");

// ---- terms ----

/**
 * Accepts the terms for the policies that the link names, with the current time. Untrusted links only open the terms.
 */
export const deepLinkToUpdateDisclaimerAPI = createAction(
  type("DEEPLINK_DISCLAIMER_PUT_API"),
  (componentId: string, url: string, origin: Origin = "outside") => ({
    payload: { componentId, url, origin, lastUpdateTime: utcTime() },
  }),
);
export const deepLinkToMultiPolicyTncModal = link("DEEPLINK_MULTI_POLICY_TNC_MODAL");

// ---- the dashboard ----

export const deepLinkToMyPrivilegesCtaCallback = link("DEEPLINK_TO_MY_PRIVILEGES_CTA_CALLBACK");
export const deepLinkToTriggerVhis = link("DEEPLINK_TO_TRIGGER_VHIS");
