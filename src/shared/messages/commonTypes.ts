// Settings that many features share: disclaimers, banners, and links that share a text.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

type ConfiguredLink = string | LinkTemplate;

interface Label {
  label?: MultiLanguageText;
}

export interface DisclaimerButton extends Label {
  /** Its query may have a `redirectUrlList`. The disclaimer's own link selects one of these addresses. */
  deepLink?: ConfiguredLink;
  /** "closePage" only closes the disclaimer. "closePage" and "pdf" buttons are outlined. */
  actionType?: string;
  /** True if this button accepts the disclaimer. */
  saveTncDisclaimerState?: boolean;
}

/** Terms that the customer must agree to before they can accept the disclaimer. */
export interface TncItem extends Label {
  tncId: string;
  /** The text after the label, which links to the terms. */
  title?: MultiLanguageText;
  deepLink?: ConfiguredLink;
}

interface PhoneEntry extends Label {
  /** The phone number, as people write it. */
  value: string;
  notes?: MultiLanguageText;
  /** The address for online bookings. */
  link?: MultiLanguageText;
}

/**
 * The content of the disclaimer screen, the terms overlay or the list of hotlines. Each of them reads only some of the
 * fields.
 */
export interface Disclaimer {
  title?: MultiLanguageText;
  /** HTML. */
  message?: MultiLanguageText;

  header?: MultiLanguageText;
  description?: MultiLanguageText;
  /** Customers who have accepted it don't see it again. */
  showOnce?: boolean;
  buttons?: readonly DisclaimerButton[];
  tncToggles?: readonly TncItem[];
  tncCheckboxes?: readonly TncItem[];

  closeButton?: Label;

  subTitle?: MultiLanguageText;
  bodyContent?: readonly PhoneEntry[];
  okButton?: Label;
  bookOnlineButton?: Label;
}

export type Disclaimers = Readonly<Record<string, Disclaimer | undefined>>;

/** Settings for banners: see bannerSettings.ts. */
export interface BannerConfig {
  routingDeepLink?: ConfiguredLink;
  webViewDeepLink?: ConfiguredLink;
  detailsDeepLink?: ConfiguredLink;
  vhisWebViewDeepLink?: ConfiguredLink;
  topUpDeepLink?: ConfiguredLink;
  aioDomain?: string;
  vhisDomain?: string;
  aioFilter?: readonly string[];
  vhisFilter?: readonly string[];
  vhisIntermediaryPageLink?: string;
  vhisApiLink?: string;
  eCommerceTokenApiLink?: string;
  eCommerceTokenApiKey?: string;
  topUpLink?: string;
  errorMessage?: ErrorMessage;
}

interface ErrorMessage {
  title?: MultiLanguageText;
  content?: MultiLanguageText;
  button?: MultiLanguageText;
}

export interface CommonConfig extends FeatureConfig {
  disclaimers?: Disclaimers;
  /** Links that share a text, by template id. */
  share?: Readonly<Record<string, LinkTemplate | undefined>>;
  banner?: BannerConfig;
  corpWebDomain?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-common"?: { config?: CommonConfig };
  }
  interface NamedOperations {
    getDisclaimers(state: RootState): Disclaimers;
  }
}
