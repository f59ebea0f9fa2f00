// Finds the page of an event, an offer or a banner that has one of its own.
import type { SitePage } from "../sitePage";
import { bannerPages } from "./beforeLogin";
import { events } from "./events";
import { offers } from "./offers";
import { popupPages } from "./popups";
import { promotionPage } from "./promotion";

export function findWhatsOn(uid: string): SitePage | undefined {
  const promotion = [...events, ...offers].find((one) => one.uid === uid);
  return promotion ? promotionPage(promotion) : (bannerPages.get(uid) ?? popupPages.get(uid));
}
