// Registers everything that the lines with web pages have in common.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import type { AnyReducer, RootState } from "@/framework/state";
import type { FollowedLink } from "@/framework/withLink";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import type { Variables } from "@/net/stringFormatter";
import type { LinkActions } from "@/src/utils/createLinkActions";
import type { Handler } from "@/src/utils/guarded";
import { createLinkSaga, firstOf } from "./lineLinks";
import { openLinePage } from "./linePages";
import { lineReducer } from "./lineReducer";
import { lineSaga } from "./lineSaga";
import type { LineConfig } from "./lineSelectors";
import type { PolicyLine } from "./policyLine";

type Selector = (state: RootState) => unknown;

interface Parts {
  line: PolicyLine;
  configReducer: AnyReducer;
  /** The screen for the web pages of this line of business. */
  webViewScreen: ScreenComponent;
  pageLink: LinkActions;
  /** If true, each service gets its own address for links to pages, too. */
  hasPagesByFeature?: boolean;
  featureLink: LinkActions;
  /** Opens the service in `link`. `values` are for the placeholders in its configured link. */
  openFeature(link: FollowedLink, values: Variables): ReturnType<Handler>;
  /** Other features call these by name, through `actionRegistry`. */
  selectors: Record<"getPolicyData" | "getIsNoPolicyFound" | "getPolicyError", Selector>;
}

const initial = { policyListMap: {}, fetchPolicyErrorMap: {}, noPolicyFound: true, error: {}, data: { life: {} } };

/**
 * Values for the placeholders in the configured links. Cards use the same links, but only they know the policy's name
 * and plan, so these are empty here.
 */
const valuesOf = ({ url }: FollowedLink): Variables => ({
  entityCode: firstOf(deepLinkParse(url).query.entity_code),
  policyName: "",
  planCode: "",
});

function registerLinks({ pageLink, featureLink, hasPagesByFeature }: Parts, config: LineConfig): void {
  const { screensDeepLink, featuresDeepLinkHook: hook, features = [] } = config;
  const page = screensDeepLink?.webView;
  if (page) deepLinkActionRegistry.register(null, page, pageLink.request);
  for (const { id } of features) {
    if (page && hasPagesByFeature) deepLinkActionRegistry.register(null, `${page}/${id}`, pageLink.request);
    if (hook) deepLinkActionRegistry.register(null, `${hook}/${id}`, featureLink.request);
  }
}

/** Returns the function that the line's `init` calls with its settings. Reducers and sagas are created only once. */
export function lineRegistration(parts: Parts): (config?: LineConfig | null) => void {
  const { line, webViewScreen } = parts;
  const { moduleName } = line;
  const { getPolicyData, getIsNoPolicyFound, getPolicyError } = parts.selectors;
  const policyReducer = lineReducer(line, initial);
  const policySaga = lineSaga(line);
  const followPages = createLinkSaga(parts.pageLink, (link) => openLinePage(webViewScreen, link));
  const followFeatures = createLinkSaga(parts.featureLink, (link) => parts.openFeature(link, valuesOf(link)));
  function* deepLinkSaga() {
    yield* followPages();
    yield* followFeatures();
  }
  const onPressListItem = (componentId: string, _data: unknown, _id: unknown, policyNumber: string) =>
    navigate(componentId, webViewScreen, "", { policyNumber });
  const operations = { onPressListItem, getPolicyData, getIsNoPolicyFound, getPolicyError };

  return (config) => {
    reducerRegistry.register(moduleName, "config", parts.configReducer);
    reducerRegistry.register(moduleName, "policy", policyReducer);
    sagaRegistry.register(moduleName, "policy", policySaga);
    sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
    screenRegistry.register(withTimeout(webViewScreen));
    for (const [name, operation] of Object.entries(operations)) actionRegistry.register(moduleName, name, operation);
    registerLinks(parts, config ?? {});
  };
}
