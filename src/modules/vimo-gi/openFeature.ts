import { put } from "typed-redux-saga";
import type { FollowedLink } from "@/framework/withLink";
import type { Variables } from "@/net/stringFormatter";
import { policyServiceOpened, policyServiceOpening } from "@/src/shared/policies/actions/policyActions";
import { getFeatureDeepLinkBase, getFeatures } from "@/src/shared/policies/gi/selectors";
import { openLineFeature } from "@/src/shared/policies/lineLinks";

/** Opens the service that a link names. Open lists of policies show a loading view meanwhile. */
export function* openFeature(link: FollowedLink, values: Variables) {
  yield* put(policyServiceOpening());
  try {
    yield* openLineFeature({ getFeatures, getFeatureDeepLinkBase }, link, values);
  } finally {
    yield* put(policyServiceOpened());
  }
}
