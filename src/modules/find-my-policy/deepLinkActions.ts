import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";

const type = (name: string) => `app/find-my-policy/actions/deepLinkActions/${name}`;

export const deepLinkToFindMyPolicy = createAction(type("DEEPLINK_FIND_MY_POLICY"), withLink);
export const deepLinkToFindMyPolicySuccess = createAction(type("DEEPLINK_FIND_MY_POLICY_SUCCESS"));
export const deepLinkToFindMyPolicyFailure = createAction<PlainFailure>(type("DEEPLINK_FIND_MY_POLICY_FAILURE"));
