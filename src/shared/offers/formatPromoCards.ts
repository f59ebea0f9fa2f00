// Turns offers of the content service into cards, for the privileges tab and the home screen's sheet.
import { type PrismicLink, prismicLinkToDeeplink } from "@/net/prismicLink";
import { asRecord, asRecords, asText, readFields } from "@/net/readFields";
import type { OfferDocument } from "@/platform/vendors/content";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import type { OfferContent } from "@/vimo-mobile-stylesheet/PromoCard";

/** Editors may leave any field empty. */
interface OfferFields {
  title?: string;
  content?: string;
  priority?: number;
  /** In seconds. */
  duration?: number;
  campaign_notice?: { text?: string; icon?: string }[];
  key_focus?: string;
  thumbnail?: { image?: { src?: string } }[];
  "link-APP"?: PrismicLink;
  "link-queue"?: string;
  "link-type"?: string;
  display_date?: string;
  display_time?: string;
  campaign_language?: string;
}

/** Makes sure that all rendered fields are texts. One broken offer would crash the whole tab. */
const read = (data: object) =>
  readFields<OfferFields>(data, {
    title: asText,
    content: asText,
    campaign_notice: asRecords({ text: asText, icon: asText }),
    key_focus: asText,
    thumbnail: asRecords({ image: asRecord({ src: asText }) }),
    display_date: asText,
    display_time: asText,
    campaign_language: asText,
  });

export interface PromoCardItem extends OfferContent {
  uid: string;
  /** The lists that contain the offer. */
  category: unknown;
  sequence?: number;
  durationInMs?: number;
  keyFocus?: string;
  link: PrismicLink;
  /** An empty object if the editor has chosen none. */
  linkQueue: string | object;
  linkType: string | object;
  /** `PromoCard` reads `datetime`, `PromoCardCompact` reads `dateTime`. */
  datetime: string;
  dateTime: string;
  deeplink: string;
  onPress(): void;
}

type Open = (deeplink: string) => void;

function toPromoCard(document: OfferDocument, open: Open, cmsProfile: readonly string[]): PromoCardItem {
  const fields = read(document.data);
  const { title, duration, key_focus, "link-APP": link = {} } = fields;
  const { "link-queue": linkQueue = {}, "link-type": linkType = {} } = fields;
  const notice = fields.campaign_notice?.[0];
  const datetime = [fields.display_date, fields.display_time].filter(Boolean).join(" ");
  const deeplink = prismicLinkToDeeplink(link, linkQueue, linkType, document.id);
  return {
    uid: document.id,
    category: document.my_privileges_tabs,
    title,
    description: fields.content,
    sequence: fields.priority,
    durationInMs: duration === undefined ? undefined : duration * 1000,
    remarkText: notice?.text,
    remarkIconKey: notice?.icon,
    ctaLabelText: key_focus,
    keyFocus: key_focus,
    src: { uri: fields.thumbnail?.[0]?.image?.src },
    link,
    linkQueue,
    linkType,
    datetime,
    dateTime: datetime,
    language: fields.campaign_language ?? "",
    deeplink,
    onPress: () => withGaClickBanner({ title, cmsProfile, action: "click", onPress: () => open(deeplink) }),
  };
}

/** Returns undefined if there are no documents yet. A `limit` of 0 means no limit. */
export function formatPromoCards(
  documents: readonly OfferDocument[] | undefined,
  openDeepLink: Open,
  cmsProfile: readonly string[],
  limit?: number,
): PromoCardItem[] | undefined {
  return documents?.slice(0, limit || undefined).map((document) => toPromoCard(document, openDeepLink, cmsProfile));
}
