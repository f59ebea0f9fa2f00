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
  /** The link that the template replaces. */
  url: string;
  origin?: Origin;
}

/**
 * Opens a link from the configuration instead of the requested one, in the customer's language. `values` fill the
 * placeholders of the template.
 */
export function* openConfiguredLink(template: string | LinkTemplate, { url, origin }: Request, values: Variables = {}) {
  const link = fillDeepLink(template, yield* select(getLanguage), values);
  yield* call(openUrl, link, configuredOrigin(url, origin));
}

/**
 * Like `openConfiguredLink`, but first asks for the PIN on the feature's own screen, which shows the link's `label`
 * above the keypad. If the template is empty, nothing opens after the PIN.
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
