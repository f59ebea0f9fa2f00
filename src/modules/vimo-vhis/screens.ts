import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { CampaignIntroScreen } from "./screens/CampaignIntroScreen";
import { MultiPolicyTncModal } from "./screens/MultiPolicyTncModal";
import { MultiplePoliciesScreen } from "./screens/MultiplePoliciesScreen";
import { MultiTncScreen } from "./screens/MultiTncScreen";
import { RulesWebView } from "./screens/RulesWebView";

const MULTI_POLICY_TNC_SCREEN_NAME = "multiPolicyTncModal";

const bind = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const multiPolicyTncScreen = bind(MULTI_POLICY_TNC_SCREEN_NAME)(
  lateComponent(() => MultiPolicyTncModal),
  null,
);

const VHIS_CAMPAIGN_INTRO_SCREEN_NAME = "vimo-vhis-campaignintro";

export const campaignIntroScreen = bind(VHIS_CAMPAIGN_INTRO_SCREEN_NAME)(
  lateComponent(() => CampaignIntroScreen),
  null,
);

export const multiTncScreen = bind("multiTncModal")(
  lateComponent(() => MultiTncScreen),
  null,
);

export const multiplePoliciesScreen = bindScreenInfo(definition.moduleName, "vimo-vhis-multiplepoliciesscreen")(
  lateComponent(() => MultiplePoliciesScreen),
  null,
);

export const rulesWebViewScreen = bindScreenInfo(definition.moduleName, "rulesWebView")(
  lateComponent(() => RulesWebView),
  null,
);
