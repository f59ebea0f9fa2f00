import { call, select } from "typed-redux-saga";
import { showModal } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { getLanguage } from "@/framework/system/getLanguage";
import { isFilled } from "@/framework/system/isFilled";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { configuredOrigin } from "@/net/linkOrigins";
import type { Variables } from "@/net/stringFormatter";
import { type Origin, openUrl } from "@/platform/links/links";

interface Request {
  /** The link for which the configuration names another. */
  url: string;
  origin?: Origin;
}

/** Opens what the configuration makes of a link, in the customer's language. `values` fill the template's places. */
export function* openConfiguredLink(template: string | LinkTemplate, { url, origin }: Request, values: Variables = {}) {
  const link = fillDeepLink(template, yield* select(getLanguage), values);
  yield* call(openUrl, link, configuredOrigin(url, origin));
}

/**
 * The same, once the customer has entered his PIN on that feature's screen for it. The link's `label` stands above the
 * pad. An empty template opens nothing.
 */
export function* openBehindPasscode(
  moduleName: string,
  template: string | LinkTemplate,
  { url, origin }: Request,
  values: Variables = {},
) {
  const screen = screenRegistry.getScreenByModuleScreen(moduleName, "profilePasscode")?.component;
  if (!screen) throw new Error(`${moduleName} has no screen for the PIN`);
  const link = isFilled(template) ? fillDeepLink(template, yield* select(getLanguage), values) : "";
  yield* call(showModal, screen, { isHideBottomTabs: true, url: link, origin: configuredOrigin(url, origin) });
}
