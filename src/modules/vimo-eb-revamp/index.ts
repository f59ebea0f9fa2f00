import type { FeatureIndex } from "@/framework/featureIndex";
import {
  deepLinkActionRegistry,
  policyCardRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import type { EbRevampConfig } from "@/src/shared/policies/groupCards/types";
import { lineSaga } from "@/src/shared/policies/lineSaga";
import { deepLinkToDownloadDocument, deepLinkToFeatures } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { policySection } from "./lazyViews";
import { ebRevampLine } from "./policyLine";
import { policyReducer } from "./reducers/policyReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { documentSaga } from "./sagas/documentSaga";
import { policyDocumentsScreen } from "./screens/policyDocumentsScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const policySaga = lineSaga(ebRevampLine);

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  sagaRegistry.register(moduleName, "policy", policySaga);
  sagaRegistry.register(moduleName, "documents", documentSaga);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  screenRegistry.register(policyDocumentsScreen);
  policyCardRegistry.register(moduleName, policySection, 80, null, "VimoEBPolicySection");

  const {
    screensDeepLink,
    featuresDeepLinkHook: hook,
    features = [],
  }: EbRevampConfig = config[moduleName]?.config ?? {};
  const documents = screensDeepLink?.downloadDocument;
  if (documents) deepLinkActionRegistry.register(null, documents, deepLinkToDownloadDocument);
  for (const { id } of features) deepLinkActionRegistry.register(null, `${hook}/${id}`, deepLinkToFeatures);
};
