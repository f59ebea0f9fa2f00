// Options that a link to a web page can set. Many features have such links, each with some of these keys.
import type { RootState } from "@/framework/state";
import { getGuid } from "@/net/auth/tokenClaims";
import { fillAddress } from "@/net/fillAddress";
import { parseHeaders } from "@/net/headers";
import { getCustomersState } from "./selectors";

type Query = Readonly<Record<string, string | readonly string[]>>;

/** CSS by device ("*", "os:ios", "model:…"), then by selector, then by property. */
export type InjectCss = Record<string, Record<string, Record<string, string>>>;

/** Reads the value of a key, or the first one if the link has several. */
const text =
  (key: string) =>
  (query: Query): string | undefined =>
    [query[key]].flat()[0];
const flag = (key: string) => (query: Query) => text(key)(query) === "true";
const list = (key: string) => (query: Query) => (text(key)(query) ?? "").split(";");

/** Throws if the value isn't JSON. */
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
  /** True for any value, even "false". */
  skipToken: (query: Query) => Boolean(text("skipToken")(query)),
  policyNumber: text("policyNumber"),
  onlyPolicyNumber: text("onlyPolicyNumber"),
  info: text("info"),
};

type Readers = typeof readers;
export type WebViewOption = keyof Readers;
/** Props of a web page screen that come from its link. */
export type WebViewProps = { [Option in WebViewOption]?: ReturnType<Readers[Option]> };

/** Options that most features' links accept. */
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

/** The boolean options among `commonOptions`. */
export const commonFlags = commonOptions.filter((name) => name.startsWith("is") || name === "disableKeyboardAvoiding");

export const allOptions = Object.keys(readers) as WebViewOption[];

/** Reads only these options from a link's query. `webViewUrl` still has its placeholders. */
export function webViewProps(query: Query, options: readonly WebViewOption[]): WebViewProps {
  return Object.fromEntries(options.map((option) => [option, readers[option](query)]));
}

/** Fills in the placeholders that the links of all features may use. */
export const fillPageAddress = (address: string | undefined, state: RootState): string | undefined =>
  address && fillAddress(address, { env: "app", jovId: getGuid(getCustomersState(state)) });
