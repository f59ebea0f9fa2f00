// Fetches the home screen's data, and starts what waits for the customer's arrival there.
import { useContext, useEffect, useState } from "react";
import { HOME_PAGE_LOADED, VIMO_HOME_REVAMP_APPEARED, VIMO_HOME_REVAMP_DISAPPEARED } from "@/framework/actionTypes";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { fetchJovBlogRequest } from "@/src/modules/vimo-jov-blog/actions/JovBlogActions";
import { fetchMuleRedDotStateRequest } from "@/src/shared/customer/actions/muleCustStateActions";
import { fetchReadStateRequest } from "@/src/shared/customer/actions/readStateActions";
import { fetchTncDisclaimerState } from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import { ScreenCovered } from "@/src/utils/useStatusBar";

/**
 * Returns true once the customer has seen the home screen without a system page over it. Earlier, pop-ups would cover
 * that page.
 */
function useHasArrived(): boolean {
  const isCovered = useContext(ScreenCovered);
  const [hasArrived, setHasArrived] = useState(!isCovered);
  if (!isCovered && !hasArrived) setHasArrived(true);
  return hasArrived;
}

/**
 * Fetches the data once for each new home screen. After that it only reports when the screen appears and disappears.
 */
export function useHomePageInit(componentId: string): void {
  const hasArrived = useHasArrived();
  useScreenEvents(componentId, {
    componentDidAppear: () => store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED }),
    componentDidDisappear: () => store.dispatch({ type: VIMO_HOME_REVAMP_DISAPPEARED }),
  });

  useEffect(() => {
    if (!hasArrived) return;
    store.dispatch(fetchJovBlogRequest());
    store.dispatch(fetchReadStateRequest());
    store.dispatch(fetchTncDisclaimerState());
    store.dispatch(fetchMuleRedDotStateRequest());
    store.dispatch({ type: HOME_PAGE_LOADED });
    store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED });
  }, [hasArrived]);
}
