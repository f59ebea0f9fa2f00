// Fetches the tutorial's cards. Once all pop-ups before the tutorial have closed, leaves out the cards that the
// customer has seen.
import { useCallback, useEffect, useRef, useState } from "react";
import { useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import { homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import { getTutorialCards } from "@/platform/vendors/content";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { getReadState, getReadStateIsLoaded } from "@/src/shared/customer/selectors";
import { getActiveOverlayName } from "@/src/shared/messages/homePopUps";
import { TUTORIAL_OVERLAY_NAME } from "@/src/shared/messages/journeyNames";
import { setActiveOverlayName } from "../actions/homePageActions";
import { getTutorialDelay, type TutorialCard, toTutorialCards, withoutSeenCards } from "./tutorialCards";

interface Tutorial {
  cards: readonly TutorialCard[];
  /** In seconds, before the tutorial shows. */
  delay: number;
}

/** Resolves with a tutorial without cards if the request fails. */
async function fetchTutorial(lang: string, cmsProfile: readonly string[], componentId: string): Promise<Tutorial> {
  const open = (title: string, deeplink: string) => {
    withGaClickBanner({ title, cmsProfile, action: "click" });
    store.dispatch(deepLinkToDeepLink(componentId, deeplink, "app"));
  };
  try {
    const documents = await getTutorialCards({ tags: cmsProfile, lang }).call();
    return { cards: toTutorialCards(documents, open), delay: getTutorialDelay(documents) };
  } catch {
    return { cards: emptyList, delay: 0 };
  }
}

function dismissTutorial(): void {
  // Another pop-up may be showing by now, and must stay.
  if (getActiveOverlayName(store.getState()) === TUTORIAL_OVERLAY_NAME) store.dispatch(setActiveOverlayName(""));
  homePagePopUpRegistry.setJourneyEnded(TUTORIAL_OVERLAY_NAME);
}

export function useTutorialCards(lang: string, cmsProfile: readonly string[], componentId: string) {
  const [tutorial, setTutorial] = useState<Tutorial>();
  /**
   * The unseen cards, chosen when it's the tutorial's turn. The list then stays the same, although each card counts as
   * seen as soon as it shows.
   */
  const [data, setData] = useState<readonly TutorialCard[]>(emptyList);
  const isMyTurn = useSelector(getActiveOverlayName) === TUTORIAL_OVERLAY_NAME;
  const isReadStateLoaded = useSelector(getReadStateIsLoaded);
  const cards = tutorial?.cards ?? emptyList;

  const latestFetch = useRef<object>(undefined);
  const fetchData = useCallback(async () => {
    const own = {};
    latestFetch.current = own;
    setTutorial(undefined);
    setData(emptyList);
    const fetched = await fetchTutorial(lang, cmsProfile, componentId);
    if (own !== latestFetch.current) return;
    setTutorial(fetched);
    if (fetched.cards.length > 0) homePagePopUpRegistry.setFetchDataCompleted(TUTORIAL_OVERLAY_NAME);
    else dismissTutorial();
  }, [lang, cmsProfile, componentId]);

  useEffect(() => {
    fetchData();
    return () => {
      latestFetch.current = undefined;
    };
  }, [fetchData]);

  const mustChoose = isMyTurn && isReadStateLoaded && data.length === 0 && cards.length > 0;
  useEffect(() => {
    if (!mustChoose) return;
    const unseen = withoutSeenCards(cards, getReadState(store.getState()));
    if (unseen.length === 0) return dismissTutorial();
    homePagePopUpRegistry.setStartedShowing();
    setData(unseen);
  }, [mustChoose, cards]);

  return {
    fetchData,
    data,
    delayPopup: tutorial?.delay ?? 0,
    isLoading: tutorial === undefined,
    isError: tutorial?.cards.length === 0,
    isPopupEnabled: isMyTurn && data.length > 0,
    dismissTutorialPopUp: useCallback(() => {
      dismissTutorial();
      setData(emptyList);
    }, []),
  };
}
