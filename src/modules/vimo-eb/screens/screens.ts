/*
 * Registers three screens of the module, each under a name and with a component that
 * `lazyComponent` gets through a function. The title that goes with a screen takes one of three
 * forms: a text key, a function of the state, or null.
 */
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { getFeatureList } from "@/src/shared/policies/group/selectors";
import { SuccessWebViewScreen } from "@/src/shared/webPages/container/SuccessWebView";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { DocumentsScreen } from "../documents/DocumentsScreen";
import { PolicyDetailsScreen } from "./PolicyDetailsScreen";

const { moduleName } = definition;

/** Returns the label of the service that opens the screen. */
const getDocumentsTitle = (state: RootState) =>
  resolveMultiLangStringByState(() => getFeatureList(state).find(({ id }) => id === "documents")?.label, state);

/**
 * The name here is part of how the screen is addressed, so links to it depend on it.
 */
export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(
  lazyComponent(() => PolicyDetailsScreen),
  "UI_EB_POLICY_DETAILS_TITLE",
);
/**
 * The title is a function because the label comes from the configuration in the state, which isn't
 * known when this module loads.
 */
export const documentsScreen = bindScreenInfo(moduleName, "documents")(
  lazyComponent(() => DocumentsScreen),
  getDocumentsTitle,
);
export const ebWebViewScreen = bindScreenInfo(moduleName, "EBWebView")(
  lazyComponent(() => SuccessWebViewScreen),
  null,
);
