// Decides what a pressed banner opens. The first rule that matches counts.
import { createSelector } from "@reduxjs/toolkit";
import { getAioDomain, getAioFilter, getVhisApiLink, getVhisFilter } from "@/src/shared/messages/bannerSettings";
import { readLinkTexts } from "@/src/utils/overlayLinks";

const keys = [
  /** A web address, a link with any scheme, or a path on the insurer's site. */
  "landingUrl",
  "label",
  "promoCode",
  /** The id of the banner's document, which may contain the promotion code. */
  "bannerPrismicId",
  "productType",
  "policyNumber",
  "entityCode",
  "certificateNumber",
  "dependentNumber",
  /** The customer's answers to the shop's questions. */
  "dob",
  "gender",
  "habbit",
  "hide",
] as const;

export type BannerRoutingLink = ReturnType<typeof readBannerLink>;
export const readBannerLink = (url: string) => readLinkTexts(url, keys);

export type BannerRoute =
  /** The shop's service returns the page's address. */
  | { to: "salesPage"; shop: string }
  /** With "questions", the shop first needs the customer's answers. */
  | { to: "questions" | "topUp" | "page" };

export const getShops = createSelector(
  [getVhisFilter, getAioFilter, getVhisApiLink, getAioDomain],
  (vhisFilter, aioFilter, vhisApiLink, aioDomain) => ({ vhisFilter, aioFilter, vhisApiLink, aioDomain }),
);
type Shops = ReturnType<typeof getShops>;

export function chooseBannerRoute(link: BannerRoutingLink, shops: Shops): BannerRoute {
  const { landingUrl = "", habbit, productType = "" } = link;
  const isAmong = (filter: readonly string[]) => filter.some((part) => landingUrl.includes(part));
  if (isAmong(shops.vhisFilter)) return habbit ? { to: "salesPage", shop: shops.vhisApiLink } : { to: "questions" };
  if (isAmong(shops.aioFilter)) return { to: "salesPage", shop: shops.aioDomain + landingUrl };
  return { to: productType.startsWith("topUp") ? "topUp" : "page" };
}
