// Reads the content of a page or card from its `PrivilegesSource`, with one function for each setting.
import { emptyList, emptyRecord } from "@/framework/empty";
import type { PrivilegesConfig, PrivilegesTextKey, PrivilegesValueKey } from "@/src/shared/offers/privilegesTypes";
import type { PrivilegesSource } from "./privilegesSource";

/**
 * Selectors take a source instead of the whole state, so the caller looks up the module once and
 * can read many settings from the result.
 */
type Reader<Value> = (source: PrivilegesSource) => Value;

/** Returns a function that reads a text in the customer's language. A text in `special` replaces the one in `base`. */
const text =
  (key: PrivilegesTextKey): Reader<string> =>
  ({ base, special, language }) =>
    special[key]?.[language] || (base[key]?.[language] ?? "");

/** Returns a function that reads a setting of another type. An empty list in `special` hides the entries in `base`. */
function value<Key extends PrivilegesValueKey, Default>(key: Key, otherwise: Default) {
  type Value = NonNullable<PrivilegesConfig[Key]> | Default;
  // `||` lets a false or empty value in `special` fall back to `base`, so a stage can't switch off
  // a flag or clear a string. `??` keeps such a value in `base` and uses the default only for null
  // or undefined. An empty list is truthy, so it counts as set on both sides.
  return ({ base, special }: PrivilegesSource): Value => (special[key] || (base[key] ?? otherwise)) as Value;
}

/**
 * The fallback works per language: if `special` has this text only in English, a Chinese reader
 * gets the Chinese text from `base`. If neither has the language, the result is "".
 */
export const getTitle = text("subtitle");
export const getSubTitle = text("subjectDesc");
export const getCategory = text("supportDesc");
export const getIcon = value("icon", "");
export const getIconKey = value("iconKey", "");
export const getCtaBtnLabel = text("ctaBtnText");
export const getCtaBtnOnPressSectionAnchor = value("ctaBtnOnPressSectionAnchor", "");
/**
 * The default is a shared constant, so repeated reads without a setting return the same object and
 * don't look like a change.
 */
export const getDeepLink = value("deepLink", emptyRecord);
export const getOpeningHours = text("openingHoursDisplay");

export const getCardFaceType = value("cardFaceType", "");
export const getCardImage = value("cardImage", "");
export const getLockedIcon = value("lockedIcon", "");
export const getDeepLinkLock = value("deepLinkLock", "");
export const getCardDeeplink = value("cardDeeplink", "");

export const getDescription = text("summary");
export const getMoreBtnLabel = text("more");
export const getLessBtnLabel = text("less");
/**
 * Has no empty default, so callers must handle undefined.
 */
export const getTopDownloadSections = value("topDownloadSection", undefined);
export const getServiceTitle = text("serviceTitle");
export const getServiceCards = value("serviceCards", emptyList);
export const getButtonRemark = value("buttonRemark", emptyRecord);
export const getProviderLabel = text("provider");
export const getBannerTitle = text("bannerTitle");
export const getBanners = value("banner", emptyList);
export const getContentSections = value("section", emptyList);
export const getRemark = value("remark", undefined);

/**
 * Stays private because it ignores `providerImageDisabled`. Other code should get the picture
 * through `getProviderImage`.
 */
const image = value("image", "");
/** Returns "" if `base` disables the picture, even if `special` contains one. */
export const getProviderImage: Reader<string> = (source) => (source.base.providerImageDisabled ? "" : image(source));

export const getPriceListTitle = text("priceListTitle");
export const getPriceListDesc = text("priceListDesc");
export const getPriceListLink = text("priceListLink");
export const getPriceListLabel = text("priceListLabel");
const priceLists = value("priceLists", emptyList);
/**
 * Builds a new list on each call, so two results for one source have equal content but aren't the
 * same object.
 */
export const getPriceLists = (source: PrivilegesSource): { label: string; link: string }[] =>
  priceLists(source).map(({ label, link }) => ({
    label: label?.[source.language] ?? "",
    link: link?.[source.language] ?? "",
  }));

/**
 * `special` replaces a section as a whole. If it has a `stepSection` with just a title, `getSteps`
 * returns the empty list and not the steps in `base`.
 */
const stepSections = { "": value("stepSection", undefined), "2": value("stepSection2", undefined) };
/**
 * Derived from the keys above, so a further section needs only a new entry there.
 */
type Suffix = keyof typeof stepSections;
/** A page has up to two lists of steps. The suffix of the second is "2". */
export const getStepTitle = (source: PrivilegesSource, suffix: Suffix = ""): string =>
  stepSections[suffix](source)?.title?.[source.language] ?? "";
export const getSteps = (source: PrivilegesSource, suffix: Suffix = "") =>
  stepSections[suffix](source)?.list ?? emptyList;
/**
 * Returns the remark as it is in the settings, without choosing a language, or undefined if the
 * section has none.
 */
export const getStepRemarks = (source: PrivilegesSource, suffix: Suffix = "") => stepSections[suffix](source)?.remark;

export const getEnquiryTitle = text("enquiry");
export const getEnquiryLink = text("enquiryLink");
export const getEnquiryLinkLabel = text("enquiryLinkLabel");
/**
 * The index counts from 0 but the keys count from 1: index 1 reads `enquiryDesc2`. The same shift
 * applies to `phones` and `terms` below.
 */
const enquiryDescriptions = [text("enquiryDesc"), text("enquiryDesc2"), text("enquiryDesc3")] as const;
export const getEnquiryDescription = (source: PrivilegesSource, index: 0 | 1 | 2) => enquiryDescriptions[index](source);
const phones = [text("tel"), text("tel2")] as const;
export const getTel = (source: PrivilegesSource, index: 0 | 1) => phones[index](source);

const terms = [value("tncDesc", emptyRecord), value("tncDesc2", emptyRecord)] as const;
export const getTncDesc = (source: PrivilegesSource, index: 0 | 1 = 0) => terms[index](source);

export const getMorePrivilegesTitle = text("morePrivileges");
export const getMorePrivilegesDesc = text("morePrivilegesDesc");
export const getMorePrivilegesBtnText = text("morePrivilegesBtnText");
/**
 * The reducer of the tab stores any value other than the events one as offers, so this default
 * leads to the offers if it's passed to `setTabState`.
 */
export const getMorePrivilegesTab = value("morePrivilegesTab", "privileges");
