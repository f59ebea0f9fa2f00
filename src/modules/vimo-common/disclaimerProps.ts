// Builds the props of the disclaimer screen, and of the overlays with terms and with hotlines. The texts come from the
// configuration. The link only names the entry.
import { deepLinkParse, type QueryValue } from "@/framework/deepLinkParse";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { Disclaimer, DisclaimerButton, Disclaimers, TncItem } from "@/src/shared/messages/commonTypes";

type Query = Readonly<Record<string, QueryValue>>;

export interface ShownButton extends Omit<DisclaimerButton, "label" | "deepLink"> {
  label: string;
  deepLink: string;
}

export interface ShownTncItem {
  tncId: string;
  label: string;
  title: string;
  deepLink: string;
}

export interface TransitionModalProps {
  id: string;
  title: string;
  /** In HTML, as in the terms overlay. */
  message: string;
  header: string;
  description: string;
  showOnce: boolean;
  buttons: readonly ShownButton[];
  tncToggles: readonly ShownTncItem[];
  tncCheckboxes: readonly ShownTncItem[];
}

export interface TncModalProps {
  title: string;
  message: string;
  closeButton: { label: string };
  disclaimer: string;
  /** Names the overlay in analytics. */
  postfixScreenInfo: string;
}

export interface ShownPhone {
  label: string;
  value: string;
  notes?: string;
  link?: string;
}

export interface TelListModalProps {
  title: string;
  subTitle: string;
  bodyContent: readonly ShownPhone[];
  okButton: { label: string };
  bookOnlineButton: { label: string };
  /** For analytics: the feature that has opened the list. */
  moduleTitle: string;
  moduleName: string;
}

/**
 * Builds the props for the entry that the link names. Returns undefined if there is no such entry, or if it lacks a
 * required text: customers mustn't agree to half a disclaimer.
 */
function build<Props>(query: Query, disclaimers: Disclaimers, show: (entry: Disclaimer, id: string) => Props) {
  const id = String(query.disclaimer ?? "");
  const entry = Object.hasOwn(disclaimers, id) ? disclaimers[id] : undefined;
  try {
    return entry && show(entry, id);
  } catch {
    return undefined;
  }
}

/** Returns the text in this language, or "" if it only exists in others. Throws if there is no text at all. */
function required(text: MultiLanguageText | undefined, language: string): string {
  if (!text) throw new Error("A text is missing");
  return resolveMultiLangStringByLang(text, language);
}

const labelOf = (button: { label?: MultiLanguageText } | undefined, language: string, missing: string) => ({
  label: resolveMultiLangStringByLang(button?.label, language) || missing,
});

interface ButtonValues {
  language: string;
  /** The query of the disclaimer's link, and the device's id. They replace the placeholders in a button's link. */
  values: Readonly<Record<string, QueryValue>>;
  /** Added to the query of every button's link. */
  commonQuery: { requestBody: QueryValue; componentId: string; redirectTarget: string };
}

function chooseAddress({ redirectUrlList, url }: Readonly<Record<string, unknown>>, redirectTarget: string): unknown {
  const addresses = Object(redirectUrlList);
  return (Object.hasOwn(addresses, redirectTarget) && addresses[redirectTarget]) || url || "";
}

function parseDisclaimerButtons(buttons: readonly DisclaimerButton[], { language, values, commonQuery }: ButtonValues) {
  return buttons.map(({ label, deepLink, ...rest }): ShownButton => {
    const link = typeof deepLink === "string" ? deepLinkParse(deepLink) : deepLink;
    const query = { ...link?.query, ...commonQuery, url: chooseAddress(link?.query ?? {}, commonQuery.redirectTarget) };
    return { ...rest, label: required(label, language), deepLink: fillDeepLink({ ...link, query }, language, values) };
  });
}

const getTranslatedTncItems = (items: readonly TncItem[] = [], language: string): ShownTncItem[] =>
  items.map(({ tncId, label, title, deepLink }) => ({
    tncId,
    label: required(label, language),
    title: required(title, language),
    deepLink: deepLinkFormat(deepLink, language),
  }));

interface Opener {
  language: string;
  /** The screen that opened the link. */
  componentId: string;
  deviceId: string;
}

export function getTransitionModalProps(
  query: Query,
  disclaimers: Disclaimers,
  { language, componentId, deviceId }: Opener,
): TransitionModalProps | undefined {
  const { disclaimer: _id, redirectTarget = "", ...values } = query;
  const commonQuery = { requestBody: query.requestBody ?? "", componentId, redirectTarget: String(redirectTarget) };
  return build(query, disclaimers, (entry, id) => ({
    id,
    title: required(entry.title, language),
    message: resolveMultiLangStringByLang(entry.message, language),
    header: resolveMultiLangStringByLang(entry.header, language),
    description: resolveMultiLangStringByLang(entry.description, language),
    showOnce: entry.showOnce ?? false,
    buttons: parseDisclaimerButtons(entry.buttons ?? [], { language, values: { deviceId, ...values }, commonQuery }),
    tncToggles: getTranslatedTncItems(entry.tncToggles, language),
    tncCheckboxes: getTranslatedTncItems(entry.tncCheckboxes, language),
  }));
}

export const getTncModalProps = (query: Query, disclaimers: Disclaimers, language: string): TncModalProps | undefined =>
  build(query, disclaimers, ({ title, message, closeButton }, id) => ({
    title: required(title, language),
    message: required(message, language),
    closeButton: labelOf(closeButton, language, "Close"),
    disclaimer: id,
    postfixScreenInfo: id,
  }));

function getShownPhones(entries: Disclaimer["bodyContent"], language: string): ShownPhone[] {
  if (!entries) throw new Error("The numbers are missing");
  return entries.map(({ label, value, notes, link }) => ({
    label: required(label, language),
    value,
    notes: resolveMultiLangStringByLang(notes, language) || undefined,
    link: resolveMultiLangStringByLang(link, language) || undefined,
  }));
}

const textOf = (value: QueryValue = ""): string => [value].flat()[0] ?? "";

export const getTelListModalProps = (
  query: Query,
  disclaimers: Disclaimers,
  language: string,
): TelListModalProps | undefined =>
  build(query, disclaimers, (entry) => ({
    title: required(entry.title, language),
    subTitle: resolveMultiLangStringByLang(entry.subTitle, language),
    bodyContent: getShownPhones(entry.bodyContent, language),
    okButton: labelOf(entry.okButton, language, "Close"),
    bookOnlineButton: labelOf(entry.bookOnlineButton, language, "BOOK ONLINE"),
    moduleTitle: textOf(query.moduleTitle),
    moduleName: textOf(query.moduleName),
  }));
