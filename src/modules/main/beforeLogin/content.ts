// What the content service has for customers who haven't signed in, as the first screen shows it.
import { type PrismicLink, prismicLinkToDeeplink } from "@/net/prismicLink";
import { asRecord, asRecords, asText, readFields } from "@/net/readFields";
import type { ContentDocument } from "@/platform/vendors/content";
import type { BannerItem } from "@/vimo-mobile-stylesheet/ImageBanner";

/** The profile of customers of whom nothing is known. */
export const ANYBODY = ["CWP"];

export interface Banner extends BannerItem {
  uid: string | null;
  title: string;
  description: string;
  deeplink: string;
  /** "light" texts and icons are for dark pictures. */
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
  /** Seconds. */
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

/** What is drawn has to be text: one document would take all others with it. */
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

/** Stands in until the banners are there. */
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
