import { put } from "typed-redux-saga";
import type { Variables } from "@/net/stringFormatter";
import { policyLoaded, policyLoading } from "@/src/modules/vimo-insurance/actions/policyActions";
import { openLineFeature } from "@/src/modules/vimo-insurance/policies/lineLinks";
import type { FollowedLink } from "@/src/modules/vimo-insurance/policies/linkActions";
import { getFeatureDeepLinkBase, getFeatures } from "./selectors";

/** Open lists of policies are covered meanwhile. */
export function* openFeature(link: FollowedLink, values: Variables) {
  yield* put(policyLoading());
  try {
    yield* openLineFeature({ getFeatures, getFeatureDeepLinkBase }, link, values);
  } finally {
    yield* put(policyLoaded());
  }
}
