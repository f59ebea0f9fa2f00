import { call, select } from "typed-redux-saga";
import { getLanguage } from "@/framework/system/getLanguage";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { configuredOrigin } from "@/net/linkOrigins";
import type { Variables } from "@/net/stringFormatter";
import { type Origin, openUrl } from "@/platform/links";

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
