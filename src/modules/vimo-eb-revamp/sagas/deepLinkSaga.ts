import { call } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import type { FollowedLink } from "@/framework/withLink";
import { getFeatureDeepLinkBase, getFeatures } from "@/src/shared/policies/groupCards/selectors";
import { createLinkSaga, firstOf, openLineFeature } from "@/src/shared/policies/lineLinks";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { documentsLink, featureLink } from "../actions/deepLinkActions";
import { policyDocumentsScreen } from "../screens/policyDocumentsScreen";

/** Opens the service with the policy's numbers, which the link contains. */
function* openFeature(link: FollowedLink) {
  const { query } = deepLinkParse(link.url);
  yield* openLineFeature({ getFeatures, getFeatureDeepLinkBase }, link, {
    onlyPolicyNumber: firstOf(query.onlyPolicyNumber),
    dependentNo: firstOf(query.dependentNo),
    entityCode: firstOf(query.entity_code),
    certificateNumber: firstOf(query.certificate_number),
  });
}

function* openDocuments({ componentId, url }: FollowedLink) {
  const { label = "", ...props } = readLinkTexts(url, ["label", "featureId", "policyNumber"]);
  yield* call(navigate, componentId, policyDocumentsScreen, label, props);
}

const followDocuments = createLinkSaga(documentsLink, openDocuments);
const followFeatures = createLinkSaga(featureLink, openFeature);

export function* deepLinkSaga() {
  yield* followDocuments();
  yield* followFeatures();
}
