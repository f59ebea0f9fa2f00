// Creates the feature of a partner service: its settings, its card in the hub, and mostly a details page there.
import { defineFeature } from "@/framework/defineFeature";
import { ehubCardViewRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { CardView } from "./CardView";
import { createCardState } from "./createCardState";
import { GenericDetailsView } from "./GenericDetailsView";
import type { PartnerServiceConfig } from "./types";

const PRIORITY = 100;

const Card = lazyComponent(() => CardView);
const Details = lazyComponent(() => GenericDetailsView);

interface Options {
  /** False if the privileges feature shows the partner's details page. */
  hasDetails?: boolean;
}

export function partnerModule<Config extends PartnerServiceConfig>(moduleName: string, options: Options = {}) {
  const { hasDetails = true } = options;
  const feature = defineFeature<Config>(moduleName);
  const { eHubReducer, ehubSaga } = createCardState(moduleName);
  const init = () => {
    reducerRegistry.register(moduleName, "config", feature.configReducer);
    if (hasDetails) {
      reducerRegistry.register(moduleName, "eHub", eHubReducer);
      sagaRegistry.register(moduleName, "eHub", ehubSaga);
    }
    ehubCardViewRegistry.register(moduleName, Card, hasDetails ? Details : undefined, PRIORITY);
  };
  return { ...feature, init };
}
