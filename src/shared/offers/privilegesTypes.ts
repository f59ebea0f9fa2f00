// What the server says of a partner service or an offer: everything on its card and its page.
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

export type ConfiguredLink = string | LinkTemplate;

/** One text for each language, and nothing else. */
type LangText = Readonly<Record<string, string>>;

export interface PrivilegesServiceCard {
  /** Names an icon of the kit. `icon` is a picture of ours, or its address. */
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

/** A page of the swiper: a video, one of the video platform, or a picture. */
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

/** One service or result, drawn as a card. */
export interface OptionCard {
  id?: string;
  /** The choices of the dropdown under which it shows. */
  value?: string | readonly string[];
  icon?: MultiLanguageText;
  title?: MultiLanguageText;
  desc?: MultiLanguageText;
  action1?: OptionAction;
  action2?: OptionAction;
}

/** Explains an option at length. `optionId` names it in a dropdown section, `id` in a service section. */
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
  /** The buttons of a card stand side by side. */
  isOptionHorizontal?: boolean;
  anchorName?: string;
}

export interface PrivilegesContentSection {
  id?: string;
  /** By this name the page's button scrolls here. */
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

/** Texts that stand under the name of a language. */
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
  /** "image" gives a card with a picture. */
  cardFaceType?: string;
  cardImage?: string;
  icon?: string;
  iconKey?: string;
  lockedIcon?: string;
  deepLinkLock?: ConfiguredLink;
  /** A press on the card opens this in place of the page. */
  cardDeeplink?: ConfiguredLink;
  deepLink?: ConfiguredLink;
  /** The button scrolls to this section and opens no link. */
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

/** What stands at the top of an offer's page. */
interface OfferHeader {
  imageLocale?: LangText;
  /** False takes the shade from the picture. */
  imageGradient?: boolean;
  imageTitle?: LangText;
  imageDesc?: LangText;
  title?: LangText;
  desc?: LangText;
  highlightText?: LangText;
  ctaDeepLink?: ConfiguredLink;
  isCtaEnabled?: boolean;
  /** Why the button is grey: he has taken part, or it's over. */
  alreadyEnrolled?: LangText;
  promotionEnded?: LangText;
  /** Who has taken part shares the offer with friends. */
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
