import { defineFeature } from "@/framework/defineFeature";
import { emptyRecord } from "@/framework/empty";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import type { FeatureConfig, RootState } from "@/framework/state";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { leadFormPage } from "./leadFormPage";
import { registerPageLink } from "./partnerLinks";

export interface LeadFormPageConfig extends FeatureConfig {
  /** Path segments. `leadFormScript` runs only on pages whose path contains one of them. */
  uidWhiteList?: readonly string[];
  cssSelectorsToHide?: readonly string[];
  /** Buttons whose category ends with this suffix are removed. */
  dataCategorySuffixToHide?: string;
  /** The CSS selector of the enquiry buttons. */
  triggerButtonSelector?: string;
  removeAttributes?: readonly string[];
  leadFormDeepLink?: string | LinkTemplate;
  closeButtonDeepLink?: string | LinkTemplate;
}

interface Options {
  moduleName: string;
  screenName: string;
  link: { path: string; name: string };
}

/** Creates the feature of a partner whose enquiry buttons open the app's own form. */
export function leadFormModule({ moduleName, screenName, link }: Options) {
  const feature = defineFeature<LeadFormPageConfig>(moduleName);
  const getSettings = (state: RootState): LeadFormPageConfig =>
    (state as Record<string, { config?: LeadFormPageConfig } | undefined>)[moduleName]?.config ?? emptyRecord;
  const screen = bindScreenInfo(moduleName, screenName)(
    lazyComponent(() => leadFormPage(getSettings)),
    null,
  );

  const init = () => {
    reducerRegistry.register(moduleName, "config", feature.configReducer);
    screenRegistry.register(withTimeout(screen));
    registerPageLink({ moduleName, screen, ...link });
  };
  return { ...feature, init };
}
