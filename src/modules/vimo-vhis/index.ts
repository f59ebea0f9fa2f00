import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import * as links from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { vhisDisclaimerReducer } from "./reducers/vhisDisclaimerReducer";
import { consentLinkSaga } from "./sagas/consentLinkSaga";
import { jovGoalSaga } from "./sagas/jovGoalSaga";
import { vhisDisclaimerSaga } from "./sagas/vhisDisclaimerSaga";
import { multiPolicyTncScreen } from "./screens";
import { getDisclaimerState, getIsGetJovGoalPoliciesSuccess, getJovGoalPolicies } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const handlers = {
  "/disclaimer/put": links.deepLinkToUpdateDisclaimerAPI,
  "/myPrivilegesCtaCallback": links.deepLinkToMyPrivilegesCtaCallback,
  "/multi-policy-tnc": links.deepLinkToMultiPolicyTncModal,
  "/trigger-vhis": links.deepLinkToTriggerVhis,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerReducer);
  screenRegistry.register(withTimeout(multiPolicyTncScreen));
  sagaRegistry.register(moduleName, "consentLink", consentLinkSaga);
  sagaRegistry.register(moduleName, "jovGoal", jovGoalSaga);
  sagaRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerSaga);
  for (const [path, handler] of Object.entries(handlers)) {
    deepLinkActionRegistry.register(null, moduleName + path, handler);
  }
  actionRegistry.registerAll({ getDisclaimerState, getJovGoalPolicies, getIsGetJovGoalPoliciesSuccess });
}
