// Converts documents of the content service to the banners and quick links of the before-login screen.
import { type PrismicLink, prismicLinkToDeeplink } from "@/net/prismicLink";
import { asRecord, asRecords, asText, readFields } from "@/net/readFields";
import type { ContentDocument } from "@/platform/vendors/content";
import type { BannerItem } from "@/vimo-mobile-stylesheet/ImageBanner";

/** The profile tags of customers about whom nothing is known. */
export const UNKNOWN_CUSTOMER_TAGS = ["CWP"];

export interface Banner extends BannerItem {
  uid: string | null;
  title: string;
  description: string;
  deeplink: string;
  /** "light" means light texts and icons, for dark pictures. */
  theme: "light" | "dark";
}

interface QuickLink {
  id: string;
  title: string;
  subtitle: string;
  iconKey: string;
  deeplink: string;
}

/** Editors may leave any field empty. */
interface BannerFields {
  thumbnail?: {
    tagline?: string;
    description?: string;
    vertical_image?: { src?: string };
    foreground_logo_color?: string;
  }[];
  /** In seconds. */
  duration?: number | string;
  "link-APP"?: PrismicLink;
  "link-queue"?: string;
  "link-type"?: string;
}
interface QuickLinkFields {
  title?: string;
  desc?: string;
  icon?: string;
  link?: PrismicLink;
  "link-queue"?: string;
  "link-type"?: string;
}

/** Drops fields that aren't text. Rendering one of them would crash all banners, or all quick links. */
const readBanner = (data: object) =>
  readFields<BannerFields>(data, {
    thumbnail: asRecords({
      tagline: asText,
      description: asText,
      vertical_image: asRecord({ src: asText }),
      foreground_logo_color: asText,
    }),
  });
const readQuickLink = (data: object) =>
  readFields<QuickLinkFields>(data, { title: asText, desc: asText, icon: asText });

const USUAL_DURATION = 8;

export function toBanner({ id, uid, data }: ContentDocument): Banner {
  const fields = readBanner(data);
  const { tagline = "", description = "", vertical_image, foreground_logo_color } = fields.thumbnail?.[0] ?? {};
  return {
    id,
    uid,
    title: tagline,
    description,
    imageSrc: vertical_image?.src ?? "",
    duration: (Number(fields.duration) || USUAL_DURATION) * 1000,
    deeplink: prismicLinkToDeeplink(fields["link-APP"] ?? {}, fields["link-queue"], fields["link-type"], id),
    theme: foreground_logo_color === "Normal" ? "dark" : "light",
  };
}

export function toQuickLink({ id, data }: ContentDocument): QuickLink {
  const { title = "", desc = "", icon = "", link = {}, ...guard } = readQuickLink(data);
  const deeplink = prismicLinkToDeeplink(link, guard["link-queue"], guard["link-type"]);
  return { id, title, subtitle: desc, iconKey: icon, deeplink };
}

/** Shown until the banners are loaded. */
export const noBanner: Banner = {
  id: "",
  uid: null,
  title: "",
  description: "",
  imageSrc: "",
  duration: 0,
  deeplink: "",
  theme: "dark",
};

const noQuickLink: QuickLink = { id: "", title: "", subtitle: "", iconKey: "", deeplink: "" };
export const noQuickLinks: readonly QuickLink[] = ["1", "2", "3", "4"].map((id) => ({ ...noQuickLink, id }));
