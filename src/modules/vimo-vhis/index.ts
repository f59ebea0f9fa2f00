import {
  actionRegistry,
  deepLinkActionRegistry,
  homePagePopUpRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import {
  getDisclaimerState,
  getIsGetJovGoalPoliciesSuccess,
  getJovGoalPolicies,
} from "@/src/shared/stepBonus/selectors";
import * as links from "./actions/deepLinkActions";
import * as pages from "./actions/pageLinkActions";
import { configReducer, definition } from "./definition";
import { vhisDisclaimerReducer } from "./reducers/vhisDisclaimerReducer";
import { consentLinkSaga } from "./sagas/consentLinkSaga";
import { jovGoalSaga } from "./sagas/jovGoalSaga";
import { pageLinkSaga } from "./sagas/pageLinkSaga";
import { vhisDisclaimerSaga } from "./sagas/vhisDisclaimerSaga";
import * as screens from "./screens";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const pageHandlers = {
  "vimo-vhis/intro": pages.deepLinkToCampaignIntro,
  "vhis-webview": pages.vhisWebView.request,
  "vimo-vhis/rules-clicked": pages.deeplinkClickRulesGetStarted,
  "vimo-vhis/membership": pages.membershipWebView.request,
  "vimo-vhis-membership/summary": pages.deepLinkToPreviousYrSummary,
  "vimo-vhis/summary": pages.deepLinkToSummary,
  "vimo-vhis/summary-TRELLAN": pages.deepLinkToTRELLANSummary,
  "vimo-vhis/summary-CORVEL": pages.deepLinkToCORVELSummary,
  "vimo-vhis/rules": pages.rulesWebView.request,
  "vimo-vhis/multi-tnc": pages.multiTncModal.request,
  "vimo-vhis/multiple-policies": pages.deepLinkToMultiplePoliciesScreen,
  "vimo-vhis/vhis-support": pages.deepLinkToVhisSupport,
};

const handlers = {
  "/disclaimer/put": links.deepLinkToUpdateDisclaimerAPI,
  "/myPrivilegesCtaCallback": links.deepLinkToMyPrivilegesCtaCallback,
  "/multi-policy-tnc": links.deepLinkToMultiPolicyTncModal,
  "/trigger-vhis": links.deepLinkToTriggerVhis,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerReducer);
  screenRegistry.register(withTimeout(screens.campaignIntroScreen));
  screenRegistry.register(withTimeout(screens.rulesWebViewScreen));
  screenRegistry.register(withTimeout(screens.multiTncScreen));
  screenRegistry.register(withTimeout(screens.multiPolicyTncScreen));
  screenRegistry.register(withTimeout(screens.multiplePoliciesScreen));
  sagaRegistry.register(moduleName, "consentLink", consentLinkSaga);
  sagaRegistry.register(moduleName, "jovGoal", jovGoalSaga);
  sagaRegistry.register(moduleName, "pageLink", pageLinkSaga);
  sagaRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerSaga);
  for (const [path, handler] of Object.entries(handlers)) {
    deepLinkActionRegistry.register(null, moduleName + path, handler);
  }
  for (const [link, handler] of Object.entries(pageHandlers)) deepLinkActionRegistry.register(null, link, handler);
  homePagePopUpRegistry.register(moduleName, 200);
  actionRegistry.registerForOthers({ getDisclaimerState, getJovGoalPolicies, getIsGetJovGoalPoliciesSuccess });
}
