// Where a pressed banner leads. The first rule that holds counts.
import { createSelector } from "@reduxjs/toolkit";
import { getAioDomain, getAioFilter, getVhisApiLink, getVhisFilter } from "@/src/shared/messages/bannerSettings";
import { readTexts } from "@/src/utils/overlayLinks";

const keys = [
  /** An address, a link of any scheme, or a path on the insurer's site. */
  "landingUrl",
  "label",
  "promoCode",
  /** The banner's document, which may hold the promotion code. */
  "bannerPrismicId",
  "productType",
  "policyNumber",
  "entityCode",
  "certificateNumber",
  "dependentNumber",
  /** What the customer has answered. */
  "dob",
  "gender",
  "habbit",
  "hide",
] as const;

export type BannerRoutingLink = ReturnType<typeof readBannerLink>;
export const readBannerLink = (url: string) => readTexts(url, keys);

export type BannerRoute =
  /** The shop knows the page's address. */
  | { to: "salesPage"; shop: string }
  /** The shop has to know more of the customer. */
  | { to: "questions" | "topUp" | "page" };

export const getShops = createSelector(
  [getVhisFilter, getAioFilter, getVhisApiLink, getAioDomain],
  (vhisFilter, aioFilter, vhisApiLink, aioDomain) => ({ vhisFilter, aioFilter, vhisApiLink, aioDomain }),
);
type Shops = ReturnType<typeof getShops>;

export function bannerRoute(link: BannerRoutingLink, shops: Shops): BannerRoute {
  const { landingUrl = "", habbit, productType = "" } = link;
  const isAmong = (filter: readonly string[]) => filter.some((part) => landingUrl.includes(part));
  if (isAmong(shops.vhisFilter)) return habbit ? { to: "salesPage", shop: shops.vhisApiLink } : { to: "questions" };
  if (isAmong(shops.aioFilter)) return { to: "salesPage", shop: shops.aioDomain + landingUrl };
  return { to: productType.startsWith("topUp") ? "topUp" : "page" };
}
