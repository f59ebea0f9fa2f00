import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

const MULTI_POLICY_TNC_SCREEN_NAME = "multiPolicyTncModal";

const bind = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const multiPolicyTncScreen = bind(MULTI_POLICY_TNC_SCREEN_NAME)(
  lateComponent(
    () =>
      (require("./screens/MultiPolicyTncModal") as typeof import("./screens/MultiPolicyTncModal")).MultiPolicyTncModal,
  ),
  null,
);

const VHIS_CAMPAIGN_INTRO_SCREEN_NAME = "vimo-vhis-campaignintro";

export const campaignIntroScreen = bind(VHIS_CAMPAIGN_INTRO_SCREEN_NAME)(
  lateComponent(
    () =>
      (require("./screens/CampaignIntroScreen") as typeof import("./screens/CampaignIntroScreen")).CampaignIntroScreen,
  ),
  null,
);

export const multiTncScreen = bind("multiTncModal")(
  lateComponent(
    () => (require("./screens/MultiTncScreen") as typeof import("./screens/MultiTncScreen")).MultiTncScreen,
  ),
  null,
);

export const multiplePoliciesScreen = bindScreenInfo(definition.moduleName, "vimo-vhis-multiplepoliciesscreen")(
  lateComponent(
    () =>
      (require("./screens/MultiplePoliciesScreen") as typeof import("./screens/MultiplePoliciesScreen"))
        .MultiplePoliciesScreen,
  ),
  null,
);

export const rulesWebViewScreen = bindScreenInfo(definition.moduleName, "rulesWebView")(
  lateComponent(() => (require("./screens/RulesWebView") as typeof import("./screens/RulesWebView")).RulesWebView),
  null,
);
