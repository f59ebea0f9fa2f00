/*
 * Turns a banner document from the content service into the `HomeBanner` that the app's shared
 * types describe. `toHomeBanner` first passes the raw data through `read`, then insists on a
 * picture, and last works out the deeplink from the button's link, queue and type. The other
 * fields may be missing and then stay undefined.
 */
import { isPrismicLinkObjectEmpty, type PrismicLink, prismicLinkToDeeplink } from "@/net/prismicLink";
import { asRecord, asText, readFields } from "@/net/readFields";
import type { ContentDocument } from "@/platform/vendors/content";
import type { HomeBanner } from "@/src/shared/customer/types";

/** Editors may leave any field empty. */
interface BannerFields {
  title?: string;
  content?: string;
  image?: { src?: string };
  primary_button_label?: string;
  primary_button_link?: PrismicLink;
  "link-queue"?: string;
  "link-type"?: string;
  bubble_switch?: boolean;
  discount_text_1?: string;
  discount_text_2?: string;
  discount_text_3?: string;
}

/**
 * `asText` drops a value that isn't plain text, so a title in a rich text format comes out as
 * undefined.
 */
const read = (data: object) =>
  readFields<BannerFields>(data, {
    title: asText,
    content: asText,
    image: asRecord({ src: asText }),
    primary_button_label: asText,
    discount_text_1: asText,
    discount_text_2: asText,
    discount_text_3: asText,
  });

/** Throws if the banner has no picture. */
export function toHomeBanner({ id, data }: ContentDocument): HomeBanner {
  const fields = read(data);
  // Checks the image record, not its `src`. One banner that throws here keeps the good ones from
  // showing too, as the queue's test with `{}` expects.
  if (!fields.image) throw new Error(`The banner ${id} has no picture`);
  const link = fields.primary_button_link ?? {};
  return {
    title: fields.title,
    desc: fields.content,
    ctaButtonText: fields.primary_button_label,
    imgUrl: fields.image.src ?? "",
    bubbleSwitch: fields.bubble_switch,
    discountText1: fields.discount_text_1,
    discountText2: fields.discount_text_2,
    discountText3: fields.discount_text_3,
    // Without a target, `prismicLinkToDeeplink` may return a link that only opens an error message.
    deeplink: isPrismicLinkObjectEmpty(link)
      ? ""
      : prismicLinkToDeeplink(link, fields["link-queue"], fields["link-type"], id),
  };
}
