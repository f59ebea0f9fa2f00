import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { lineSaga } from "@/src/shared/policies/lineSaga";
import { getIsNoPolicyFound, getPolicyData, getPolicyError } from "@/src/shared/policies/tenholt/selectors";
import type { PolicyEntry } from "@/src/shared/policies/tenholt/types";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { deepLinkToFeatureListTenholt } from "./actions/deepLinkActions";
import { selectPolicies } from "./actions/policyDetailActions";
import { configReducer, definition } from "./definition";
import { onPressListItem } from "./onPressListItem";
import { serviceLink } from "./policyDetails";
import { tenholtLine } from "./policyLine";
import { policyReducer } from "./reducers/policyReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { policyDetailSaga } from "./sagas/policyDetailSaga";
import { policyDetailsScreen, webViewScreen } from "./screens/screens";
import "@/src/shared/policies/group/texts";
import "@/src/shared/policies/tenholt/texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** The ids in the links that the feature handles: "vimo-tenholt/<id>". */
const LINKED =
  "claimhistory documents claimsubmit mypolicy searchdoctor contactjov healthcard checkcoverage eprescription exploremore webinar changecontact";

/** Other features call these by name, through `actionRegistry`. */
const operations = {
  onPressListItem,
  onPressPolicyFeature: (linkBase: string, _name: unknown, featureId: string, policy: PolicyEntry) =>
    openIfPossible(serviceLink(linkBase, featureId, policy)),
  selectPolicies,
  getPolicyData,
  getIsNoPolicyFound,
  getPolicyError,
};

const policySaga = lineSaga(tenholtLine);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  sagaRegistry.register(moduleName, "policy", policySaga);
  sagaRegistry.register(moduleName, "policyDetail", policyDetailSaga);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  screenRegistry.register(withTimeout(policyDetailsScreen));
  screenRegistry.register(withTimeout(webViewScreen));
  for (const [name, operation] of Object.entries(operations)) actionRegistry.register(moduleName, name, operation);
  for (const id of LINKED.split(" ")) {
    deepLinkActionRegistry.register(null, `${moduleName}/${id}`, deepLinkToFeatureListTenholt);
  }
}
