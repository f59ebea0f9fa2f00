// What a link may ask of the screen that shows its page. Many features have such links, each with a choice of the
// same keys.
import type { RootState } from "@/framework/state";
import { getGuid } from "@/net/auth/tokenClaims";
import { fillAddress } from "@/net/fillAddress";
import { parseHeaders } from "@/net/headers";
import { getCustomersState } from "./selectors";

type Query = Readonly<Record<string, string | readonly string[]>>;

/** Rules by device ("*", "os:ios", "model:…"), then by selector, then by property. */
export type InjectCss = Record<string, Record<string, Record<string, string>>>;

/** The first value of a key that stands in the link more than once. */
const text =
  (key: string) =>
  (query: Query): string | undefined =>
    [query[key]].flat()[0];
const flag = (key: string) => (query: Query) => text(key)(query) === "true";
const list = (key: string) => (query: Query) => (text(key)(query) ?? "").split(";");

/** Throws when the value isn't JSON. */
function style(query: Query): InjectCss {
  const value = text("injectCss")(query);
  return value ? JSON.parse(value) : {};
}

const readers = {
  webViewUrl: text("url"),
  label: text("label"),
  initialTopBarTitle: text("initialTopBarTitle"),
  isModal: flag("isModal"),
  isHideTopbar: flag("isHideTopbar"),
  isHideTopbarBackButton: flag("isHideTopbarBackButton"),
  isAutoHideTopbarBackButton: flag("isAutoHideTopbarBackButton"),
  isHideTopbarCloseButton: flag("isHideTopbarCloseButton"),
  isTopbarTransparent: flag("isTopbarTransparent"),
  isHideBottomTabs: flag("isHideBottomTabs"),
  isHideChatbotIcon: flag("isHideChatbotIcon"),
  isFloatingActionButtonVisible: flag("isFloatingActionButtonVisible"),
  disableKeyboardAvoiding: flag("disableKeyboardAvoiding"),
  httpMethod: text("method"),
  requestBody: text("requestBody"),
  headers: parseHeaders,
  externalLinks: list("externalLinks"),
  blockLinks: list("blockLinks"),
  targetBlank: text("targetBlank"),
  injectCss: style,
  injectJs: text("injectJs"),
  isScrollUp: flag("isScrollUp"),
  enableScroll: flag("enableScroll"),
  /** Any value counts, also "false". */
  skipToken: (query: Query) => Boolean(text("skipToken")(query)),
  policyNumber: text("policyNumber"),
  onlyPolicyNumber: text("onlyPolicyNumber"),
  info: text("info"),
};

type Readers = typeof readers;
export type WebViewOption = keyof Readers;
/** How a screen with a web page is opened. */
export type WebViewProps = { [Option in WebViewOption]?: ReturnType<Readers[Option]> };

/** What the web-view links of most features take. */
export const commonOptions = [
  "webViewUrl",
  "label",
  "isModal",
  "isHideBottomTabs",
  "isFloatingActionButtonVisible",
  "disableKeyboardAvoiding",
  "isHideTopbarBackButton",
  "isHideTopbarCloseButton",
  "isTopbarTransparent",
  "isHideChatbotIcon",
  "httpMethod",
  "requestBody",
  "headers",
  "injectCss",
  "injectJs",
  "externalLinks",
  "policyNumber",
] as const satisfies readonly WebViewOption[];

/** Those of them that are on or off. */
export const commonFlags = commonOptions.filter((name) => name.startsWith("is") || name === "disableKeyboardAvoiding");

export const allOptions = Object.keys(readers) as WebViewOption[];

/** Reads the options out of a link's query, and no others. The address comes with its placeholders. */
export function webViewProps(query: Query, options: readonly WebViewOption[]): WebViewProps {
  return Object.fromEntries(options.map((option) => [option, readers[option](query)]));
}

/** The address of a link with the placeholders that the links of all features know. */
export const fillPageAddress = (address: string | undefined, state: RootState): string | undefined =>
  address && fillAddress(address, { env: "app", jovId: getGuid(getCustomersState(state)) });
