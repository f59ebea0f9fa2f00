import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { BannerItem } from "@/src/shared/policies/group/filterBanner";
import type { PromoOffer } from "./types";

type Content = BannerItem & {
  title?: string;
  subtitle?: string;
  image?: PromoOffer["image"];
  overlayContentTop?: string;
  overlayContentMiddle?: string;
  overlayContentBottom?: string;
  /** A list, or a text with a comma between the ids. */
  experimentIds?: string | readonly string[];
  variantIds?: string | readonly string[];
};

const list = (ids: string | readonly string[] | undefined) =>
  typeof ids === "string" ? ids.split(",").filter(Boolean) : ids;

/** Converts banners from the banner service into offers. */
export const mapBannerObject = (items: readonly BannerItem[]): PromoOffer[] =>
  (items as readonly Content[]).map((item) => ({
    title: item.title,
    description: item.subtitle,
    landingUrl: `${globalAppConfigs().urlScheme}://${item.deeplink}`,
    image: { mobile: { src: item.image?.mobile?.src } },
    overlay: { top: item.overlayContentTop, middle: item.overlayContentMiddle, bottom: item.overlayContentBottom },
    experimentIds: list(item.experimentIds),
    variantIds: list(item.variantIds),
  }));
