import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withLoadingCover } from "@/framework/wrappers/withLoadingCover";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { LoadingView } from "@/src/components/LoadingView";
import { homeOverlayBanner } from "@/src/shared/messages/homeBanner/lazyHomeOverlayBanner";
import { documentReducer } from "@/src/shared/policies/group/documentReducer";
import {
  getDocumentIsLoading,
  getFeatureList,
  getIsNoPolicyFound,
  getPolicyError,
} from "@/src/shared/policies/group/selectors";
import { lineSaga } from "@/src/shared/policies/lineSaga";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { openIfPossible } from "@/src/utils/openIfPossible";
import * as links from "./actions/deepLinkActions";
import { selectPolicies } from "./actions/policyDetailActions";
import { CLAIM_HISTORY_OVERLAY_ID, configReducer, definition, SENDING_OVERLAY_ID } from "./definition";
import { claimHistoryPanel, sendingOverlay } from "./lazyViews";
import { onPressListItem } from "./onPressListItem";
import { ebLine } from "./policyLine";
import { claimReducer } from "./reducers/claimReducer";
import { policyBannerReducer } from "./reducers/policyBannerReducer";
import { policyReducer } from "./reducers/policyReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { outcomeSaga } from "./sagas/outcomeSaga";
import { policyBannerSaga } from "./sagas/policyBannerSaga";
import { policyDetailSaga } from "./sagas/policyDetailSaga";
import { claimScreens } from "./screens/claimScreens";
import { documentsScreen, ebWebViewScreen, policyDetailsScreen } from "./screens/screens";
import "@/src/shared/policies/group/texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const policySaga = lineSaga(ebLine);

/** Other features find these operations in `actionRegistry`, under this feature's name. */
const operations = {
  onPressListItem,
  onPressPolicyFeature:
    (linkBase: string, featureId: string, { id }: Policy) =>
    () =>
      openIfPossible(`${linkBase}/${featureId}?policy_number=${encodeURIComponent(id)}`),
  selectPolicies,
  getIsNoPolicyFound,
  getPolicyError,
  getFeatureList,
};

const handlers = {
  claimsubmit: links.deepLinkToFeatureListEB,
  mypolicy: links.deepLinkToFeatureListEB,
  checkcoverage: links.deepLinkToCheckCoverageWebView,
  "claim-history-modal": links.deepLinkToEBClaimHistoryModal,
  "inpatient-claim": links.deepLinkToInpatientClaimEntry,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  reducerRegistry.register(moduleName, "claim", claimReducer);
  reducerRegistry.register(moduleName, "document", documentReducer);
  reducerRegistry.register(moduleName, "banner", policyBannerReducer);
  sagaRegistry.register(moduleName, "policy", policySaga);
  sagaRegistry.register(moduleName, "policyDetail", policyDetailSaga);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "overlaySaga", policyBannerSaga);
  sagaRegistry.register(moduleName, "outcome", outcomeSaga);
  const coveredDocuments = withLoadingCover(getDocumentIsLoading, LoadingView)(documentsScreen);
  for (const screen of [policyDetailsScreen, coveredDocuments, ebWebViewScreen, ...claimScreens]) {
    screenRegistry.register(withTimeout(screen));
  }
  registerCustomOverlayWithRedux(SENDING_OVERLAY_ID, sendingOverlay);
  registerCustomOverlayWithRedux(CLAIM_HISTORY_OVERLAY_ID, claimHistoryPanel);
  registerCustomOverlayWithRedux(`${moduleName}-overlay-banner`, homeOverlayBanner);
  for (const [name, operation] of Object.entries(operations)) actionRegistry.register(moduleName, name, operation);
  for (const [path, handler] of Object.entries(handlers)) {
    deepLinkActionRegistry.register(null, `${moduleName}/${path}`, handler);
  }
}
