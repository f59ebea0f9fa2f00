/*
 * Connects the insurance feature to the app: `init` puts its reducers, screens, link actions,
 * sagas and policy sections into the shared registries. The configuration passed to `init` decides
 * which links work, because a screen gets a link action only if an address is configured for it.
 * The screens themselves are registered in either case. The import without names is there for its
 * side effects.
 */
import type { FeatureIndex } from "@/framework/featureIndex";
import {
  deepLinkActionRegistry,
  policyCardRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import type { InsuranceConfig } from "@/src/shared/policies/types";
import {
  deepLinkToPolicyList,
  deepLinkToSeeAll,
  deepLinkToViewLeaflet,
} from "@/src/shared/services/actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import {
  individualHealthPolicySection,
  lapsedIndividualHealthPolicySection,
  lapsedPolicyHeader,
  policyHeader,
} from "./lazyViews";
import { policyReducer } from "./reducers/policyReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { policySaga } from "./sagas/policySaga";
import { leafletListScreen } from "./screens/leafletListScreen";
import { policyListScreen } from "./screens/policyListScreen";
import { seeAllScreens } from "./screens/seeAllScreens";
import "@/src/shared/policies/texts";

export { appendServerConfig } from "./definition";

/**
 * The same name finds the configuration and labels the registrations, so the two can't drift
 * apart.
 */
const { moduleName } = definition;

/** The screens that can have a configured address, with the actions that open them. */
const screens = [
  { screen: policyListScreen, handler: deepLinkToPolicyList },
  ...seeAllScreens.map((screen) => ({ screen: withTimeout(screen), handler: deepLinkToSeeAll })),
  { screen: withTimeout(leafletListScreen), handler: deepLinkToViewLeaflet },
];

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  // Without a configuration for this module, no addresses are registered, but everything else is.
  const { screensDeepLink }: InsuranceConfig = config[moduleName]?.config ?? {};
  for (const { screen, handler } of screens) {
    screenRegistry.register(screen, { isOpenToAll: true });
    // Looked up by the full screen name, which may include a query, as in
    // "seeAll?tab=claim-and-pay". A wrapper such as `withTimeout` therefore has to keep
    // `screenName`.
    const address = screensDeepLink?.[screen.screenName];
    // The check also keeps an empty address out, which would otherwise answer empty links. The
    // see-all screens share one handler, so it can tell them apart only by the link it receives.
    if (address) deepLinkActionRegistry.register(null, address, handler);
  }
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "policy", policySaga);
  // The sections come from `lazyViews`, because importing the components here would load their
  // code together with this index.
  policyCardRegistry.register(moduleName, policyHeader, 20, null, "VimoInsurancePolicyHeader");
  policyCardRegistry.register(
    moduleName,
    individualHealthPolicySection,
    90,
    null,
    "VimoInsuranceIndividualHealthPolicySection",
  );
  policyCardRegistry.register(moduleName, lapsedPolicyHeader, 200, null, "VimoInsuranceLapsedPolicyHeader");
  policyCardRegistry.register(
    moduleName,
    lapsedIndividualHealthPolicySection,
    210,
    null,
    "VimoInsuranceLapsedIndividualHealthPolicySection",
  );
};
