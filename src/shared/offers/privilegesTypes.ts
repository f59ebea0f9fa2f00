// The server's settings for a partner service or an offer: the whole content of its card and its page.
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

export type ConfiguredLink = string | LinkTemplate;

/** One text for each language. Unlike `MultiLanguageText`, it's never a plain string. */
type LangText = Readonly<Record<string, string>>;

export interface PrivilegesServiceCard {
  /** The name of an icon in the UI kit. `icon` is the name of a built-in picture, or an address. */
  iconKey?: string;
  icon?: string;
  title?: LangText;
  desc?: LangText;
  buttonText?: LangText;
  deepLink?: ConfiguredLink;
}

interface PrivilegesButtonRemark {
  title?: LangText;
  content?: LangText;
  icon?: string;
  btnText?: LangText;
  deepLink?: ConfiguredLink;
}

/** A page of the banner carousel: a video file, a YouTube video or a picture. */
export interface PrivilegesBanner {
  src?: string;
  caption?: MultiLanguageText;
  videoUrl?: string;
  videoThumbnailMobile?: string;
  youtubeId?: MultiLanguageText;
}

export interface OptionAction {
  btnText?: MultiLanguageText;
  icon?: string;
  deepLink?: ConfiguredLink;
}

/** A service, or a result of a dropdown, shown as a card. */
export interface OptionCard {
  id?: string;
  /** The dropdown's values for which the card is shown. */
  value?: string | readonly string[];
  icon?: MultiLanguageText;
  title?: MultiLanguageText;
  desc?: MultiLanguageText;
  action1?: OptionAction;
  action2?: OptionAction;
}

/** The pop-up that explains an option in detail. Dropdown sections find it by `optionId`, service sections by `id`. */
export interface OptionPopup {
  optionId?: string;
  id?: string;
  icon?: MultiLanguageText;
  title?: MultiLanguageText;
  subtitle?: MultiLanguageText;
  banner?: MultiLanguageText;
  /** HTML. */
  desc?: MultiLanguageText;
  checkList?: readonly { text?: MultiLanguageText; hasRemark?: boolean }[];
  caption?: MultiLanguageText;
  remarks?: readonly MultiLanguageText[];
  btnText?: MultiLanguageText;
  btnGaText?: MultiLanguageText;
  deepLink?: ConfiguredLink;
  subBtnText?: MultiLanguageText;
  subBtnDeepLink?: ConfiguredLink;
}

export interface BuyPlanOption {
  thumbnail?: MultiLanguageText;
  title?: LangText;
  desc?: MultiLanguageText;
  btnText?: MultiLanguageText;
  deepLink?: ConfiguredLink;
}

export interface ServiceSection {
  /** HTML. */
  desc?: MultiLanguageText;
  services?: readonly OptionCard[];
  popups?: readonly OptionPopup[];
}

export interface DropdownSection {
  title?: MultiLanguageText;
  option?: readonly { item?: MultiLanguageText; value?: MultiLanguageText }[];
  /** HTML. */
  desc?: MultiLanguageText;
  resultTitle?: MultiLanguageText;
  optionResults?: readonly OptionCard[];
  empty?: { tip?: MultiLanguageText; tipIcon?: MultiLanguageText };
  optionPopups?: readonly OptionPopup[];
  /** True to show a card's buttons side by side. */
  isOptionHorizontal?: boolean;
  anchorName?: string;
}

export interface PrivilegesContentSection {
  id?: string;
  /** The page's button scrolls to the section with this name: see `ctaBtnOnPressSectionAnchor`. */
  anchorName?: string;
  title?: MultiLanguageText;
  subTitle?: MultiLanguageText;
  alertBox?: MultiLanguageText;
  /** HTML. */
  desc?: MultiLanguageText;
  serviceSection?: ServiceSection;
  buyPlanSection?: BuyPlanOption;
  dropdownSection?: DropdownSection;
}

interface PrivilegesTopDownloadSection {
  title?: LangText;
  items?: readonly { buttonText?: LangText; deepLink?: ConfiguredLink }[];
}

interface PrivilegesStepSection {
  title?: LangText;
  /** HTML. */
  list?: readonly { item?: MultiLanguageText }[];
  remark?: MultiLanguageText;
}

export interface PrivilegesTncDesc {
  label?: LangText;
  title?: LangText;
  labelTail?: LangText;
  deepLink?: ConfiguredLink;
}

interface PrivilegesRemark {
  title?: MultiLanguageText;
  content?: readonly MultiLanguageText[];
}

interface PriceList {
  label?: LangText;
  link?: LangText;
}

/** Texts with one entry for each language. */
interface PrivilegesTexts {
  subtitle?: LangText;
  subjectDesc?: LangText;
  supportDesc?: LangText;
  summary?: LangText;
  more?: LangText;
  less?: LangText;
  ctaBtnText?: LangText;
  openingHoursDisplay?: LangText;
  serviceTitle?: LangText;
  provider?: LangText;
  bannerTitle?: LangText;
  enquiry?: LangText;
  enquiryLink?: LangText;
  enquiryLinkLabel?: LangText;
  enquiryDesc?: LangText;
  enquiryDesc2?: LangText;
  enquiryDesc3?: LangText;
  tel?: LangText;
  tel2?: LangText;
  priceListTitle?: LangText;
  priceListDesc?: LangText;
  priceListLink?: LangText;
  priceListLabel?: LangText;
  morePrivileges?: LangText;
  morePrivilegesDesc?: LangText;
  morePrivilegesBtnText?: LangText;
}

export interface PrivilegesConfig extends PrivilegesTexts {
  /** "image" shows `cardImage` on the card. */
  cardFaceType?: string;
  cardImage?: string;
  icon?: string;
  iconKey?: string;
  lockedIcon?: string;
  deepLinkLock?: ConfiguredLink;
  /** The card opens this link instead of the partner's page. */
  cardDeeplink?: ConfiguredLink;
  deepLink?: ConfiguredLink;
  /** The `anchorName` of the section to which the button scrolls. The button then opens no link. */
  ctaBtnOnPressSectionAnchor?: string;
  serviceCards?: readonly PrivilegesServiceCard[];
  buttonRemark?: PrivilegesButtonRemark;
  image?: string;
  providerImageDisabled?: boolean;
  banner?: readonly PrivilegesBanner[];
  section?: readonly PrivilegesContentSection[];
  topDownloadSection?: PrivilegesTopDownloadSection;
  stepSection?: PrivilegesStepSection;
  stepSection2?: PrivilegesStepSection;
  tncDesc?: PrivilegesTncDesc;
  tncDesc2?: PrivilegesTncDesc;
  priceLists?: readonly PriceList[];
  morePrivilegesTab?: string;
  remark?: PrivilegesRemark;
}

export type PrivilegesTextKey = keyof PrivilegesTexts;
export type PrivilegesValueKey = Exclude<keyof PrivilegesConfig, PrivilegesTextKey>;

/** The header of an offer's page. */
interface OfferHeader {
  imageLocale?: LangText;
  /** False removes the gradient over the picture. */
  imageGradient?: boolean;
  imageTitle?: LangText;
  imageDesc?: LangText;
  title?: LangText;
  desc?: LangText;
  highlightText?: LangText;
  ctaDeepLink?: ConfiguredLink;
  isCtaEnabled?: boolean;
  /** The note below a disabled button: the customer has taken part, or the promotion has ended. */
  alreadyEnrolled?: LangText;
  promotionEnded?: LangText;
  /** Customers who have taken part can share the offer with friends. */
  isReferralBtn?: boolean;
  shareBtnText?: LangText;
  shareMessageId?: string;
  referralApiUrl?: string;
  navTitle?: LangText;
}

export interface OfferDetails {
  featureId: string;
  campaignKey?: string;
  privileges?: PrivilegesConfig & OfferHeader;
}

export interface OfferBanner {
  featureId: string;
  title?: LangText;
}
