import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getPageConfig } from "@/src/shared/partners/selectors";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { EHubContainer } from "./EHubContainer";
import { EHubDetailsContainer } from "./EHubDetailsContainer";

const { moduleName } = definition;

const getHubTitle = (state: RootState) => getPageConfig(state).title?.[getLanguage(state)] ?? "";

export const ehubContainer = bindScreenInfo(moduleName, "ehub-container")(
  lazyComponent(() => EHubContainer),
  getHubTitle,
);

export const ehubDetailsContainer = bindScreenInfo(moduleName, "ehub-details-container")(
  lazyComponent(() => EHubDetailsContainer),
  getHubTitle,
);
