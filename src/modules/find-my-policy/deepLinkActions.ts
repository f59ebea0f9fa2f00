import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { Origin } from "@/platform/links";

const type = (name: string) => `app/find-my-policy/actions/deepLinkActions/${name}`;

export const deepLinkToFindMyPolicy = createAction(
  type("DEEPLINK_FIND_MY_POLICY"),
  (componentId: string, url: string, origin: Origin = "outside") => ({ payload: { componentId, url, origin } }),
);
export const deepLinkToFindMyPolicySuccess = createAction(type("DEEPLINK_FIND_MY_POLICY_SUCCESS"));
export const deepLinkToFindMyPolicyFailure = createAction<PlainFailure>(type("DEEPLINK_FIND_MY_POLICY_FAILURE"));
