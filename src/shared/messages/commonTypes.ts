// The settings of the flows that many features share.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

type ConfiguredLink = string | LinkTemplate;

interface Label {
  label?: MultiLanguageText;
}

export interface DisclaimerButton extends Label {
  /** Its query may hold `redirectUrlList`: addresses, of which the disclaimer's link chooses one. */
  deepLink?: ConfiguredLink;
  /** "closePage" leads nowhere, "pdf" has an outline. */
  actionType?: string;
  /** Who presses it accepts the disclaimer. */
  saveTncDisclaimerState?: boolean;
}

/** What the customer has to agree to before he can accept. */
export interface TncItem extends Label {
  tncId: string;
  /** The words behind the label that lead to the terms. */
  title?: MultiLanguageText;
  deepLink?: ConfiguredLink;
}

interface PhoneEntry extends Label {
  /** The number as people write it. */
  value: string;
  notes?: MultiLanguageText;
  /** Where to book online. */
  link?: MultiLanguageText;
}

/** Serves the disclaimer screen, the terms overlay or the list of hotlines. Each reads what it needs. */
export interface Disclaimer {
  title?: MultiLanguageText;
  /** HTML. */
  message?: MultiLanguageText;

  header?: MultiLanguageText;
  description?: MultiLanguageText;
  /** Who has accepted it isn't asked again. */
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

/** Where banners lead. */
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
  /** By template id: links that share a text. */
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
