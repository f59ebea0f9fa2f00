import { SHOW_BOTTOM_TABS } from "../actionTypes";
import type { BottomTabTextOptions } from "../navigation/screenInfo";
import { useScreenEvents } from "../navigation/useScreenEvents";
import { store } from "../store/storeIndex";
import { createWrapper } from "./wrapper";

interface Props {
  componentId: string;
  isHideBottomTabs?: boolean;
}

/**
 * Shows the tab bar again when a screen with a tab bar appears. Hiding isn't needed: the bar reads the screen's own
 * option.
 */
export const withBottomTabsVisible = createWrapper("withBottomTabsVisible", (Screen) => {
  const { bottomTabTextOptions } = Screen as { bottomTabTextOptions?: BottomTabTextOptions };
  return function WithBottomTabsVisible(props: Props) {
    useScreenEvents(props.componentId, {
      componentDidAppear() {
        if (props.isHideBottomTabs || bottomTabTextOptions?.hideBottomTabs) return;
        store.dispatch({ type: SHOW_BOTTOM_TABS });
      },
    });
    return <Screen {...props} />;
  };
});
