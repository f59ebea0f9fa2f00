// Loads the customer's events and offers from the content service. The privileges tab and the home screen's sheet show
// the same two lists, and share the requests through this hook.
import { useCallback, useMemo, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import { getLanguage } from "@/framework/system/getLanguage";
import { getOfferBanners } from "@/platform/vendors/content";
import { getPersistCmsProfile } from "@/src/shared/identity/selectors";
import { formatPromoCards, type PromoCardItem } from "./formatPromoCards";

/** Several screens show the lists, one after the other. Without a `staleTime`, each would load them again. */
const queryOptions = { staleTime: 60_000 };

/** The profile of customers about whom nothing is known. */
const DEFAULT_PROFILE: readonly string[] = ["CWP"];

export interface PromoList {
  /** Undefined until the service has responded. */
  cards?: readonly PromoCardItem[];
  isLoading: boolean;
  isError: boolean;
  refetch(): Promise<unknown>;
}

export interface PromoLists {
  events: PromoList;
  offers: PromoList;
  /** The customer's profile tags, for analytics. */
  cmsProfile: readonly string[];
}

/** Returns up to `limit` cards of each list, or all. A press on a card opens its link. */
export function usePromoLists(componentId: string, limit?: number): PromoLists {
  const dispatch = useDispatch();
  const lang = useSelector(getLanguage);
  const cmsProfile = useSelector(getPersistCmsProfile) ?? DEFAULT_PROFILE;
  const open = useCallback(
    (deeplink: string) => dispatch(deepLinkToDeepLink(componentId, deeplink, "app")),
    [dispatch, componentId],
  );

  const query = { lang, platform: "APP", tags: cmsProfile, preloginOnly: "POSTLOGIN_ONLY", limit: 15 } as const;
  const events = getOfferBanners({ ...query, myPrivilegesTab: "EVENTS_AND_CAMPAIGNS" }).useHook(queryOptions);
  const offers = getOfferBanners({ ...query, myPrivilegesTab: "JOV_PRODUCT_OFFERS" }).useHook(queryOptions);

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

/** For pull-to-refresh. Loads both lists again, one after the other. */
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
