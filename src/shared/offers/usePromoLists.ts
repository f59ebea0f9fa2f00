// The content service's events and offers for the customer. The privileges tab and the home screen's sheet show the
// same two lists: asked for by this hook, each is fetched once.
import { useCallback, useMemo, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import { getLanguage } from "@/framework/system/getLanguage";
import { getOfferBanners } from "@/platform/vendors/content";
import { getPersistCmsProfile } from "@/src/shared/identity/selectors";
import { formatPromoCards, type PromoCardItem } from "./formatPromoCards";

/** The screens that show the lists are drawn one after the other, and each would ask anew. */
const fresh = { staleTime: 60_000 };

/** The profile of customers of whom nothing is known. */
const ANYBODY: readonly string[] = ["CWP"];

export interface PromoList {
  /** Nothing until the service has answered. */
  cards?: readonly PromoCardItem[];
  isLoading: boolean;
  isError: boolean;
  refetch(): Promise<unknown>;
}

export interface PromoLists {
  events: PromoList;
  offers: PromoList;
  /** For whom they are, as analytics wants to know. */
  cmsProfile: readonly string[];
}

/** `limit` cards of each list, or all. A press on one opens its link. */
export function usePromoLists(componentId: string, limit?: number): PromoLists {
  const dispatch = useDispatch();
  const lang = useSelector(getLanguage);
  const cmsProfile = useSelector(getPersistCmsProfile) ?? ANYBODY;
  const open = useCallback(
    (deeplink: string) => dispatch(deepLinkToDeepLink(componentId, deeplink, "app")),
    [dispatch, componentId],
  );

  const query = { lang, platform: "APP", tags: cmsProfile, preloginOnly: "POSTLOGIN_ONLY", limit: 15 } as const;
  const events = getOfferBanners({ ...query, myPrivilegesTab: "EVENTS_AND_CAMPAIGNS" }).useHook(fresh);
  const offers = getOfferBanners({ ...query, myPrivilegesTab: "JOV_PRODUCT_OFFERS" }).useHook(fresh);

  const eventCards = useMemo(
    () => formatPromoCards(events.data, open, cmsProfile, limit),
    [events.data, open, cmsProfile, limit],
  );
  const offerCards = useMemo(
    () => formatPromoCards(offers.data, open, cmsProfile, limit),
    [offers.data, open, cmsProfile, limit],
  );
  return { events: { ...events, cards: eventCards }, offers: { ...offers, cards: offerCards }, cmsProfile };
}

/** For a page that is pulled down: asks for both lists again, one after the other. */
export function useRefresh({ events, offers }: PromoLists) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    try {
      await events.refetch();
      await offers.refetch();
    } finally {
      setRefreshing(false);
    }
  };
  return { refreshing, onRefresh };
}
