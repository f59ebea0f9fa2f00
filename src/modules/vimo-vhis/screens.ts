import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import { CampaignIntroScreen } from "./screens/CampaignIntroScreen";
import { MultiPolicyTncModal } from "./screens/MultiPolicyTncModal";
import { MultiplePoliciesScreen } from "./screens/MultiplePoliciesScreen";
import { MultiTncScreen } from "./screens/MultiTncScreen";
import { RulesWebView } from "./screens/RulesWebView";

const MULTI_POLICY_TNC_SCREEN_NAME = "multiPolicyTncModal";

const bind = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const multiPolicyTncScreen = bind(MULTI_POLICY_TNC_SCREEN_NAME)(
  lazyComponent(() => MultiPolicyTncModal),
  null,
);

const VHIS_CAMPAIGN_INTRO_SCREEN_NAME = "vimo-vhis-campaignintro";

export const campaignIntroScreen = bind(VHIS_CAMPAIGN_INTRO_SCREEN_NAME)(
  lazyComponent(() => CampaignIntroScreen),
  null,
);

export const multiTncScreen = bind("multiTncModal")(
  lazyComponent(() => MultiTncScreen),
  null,
);

export const multiplePoliciesScreen = bindScreenInfo(definition.moduleName, "vimo-vhis-multiplepoliciesscreen")(
  lazyComponent(() => MultiplePoliciesScreen),
  null,
);

export const rulesWebViewScreen = bindScreenInfo(definition.moduleName, "rulesWebView")(
  lazyComponent(() => RulesWebView),
  null,
);
