import { useEffect } from "react";
import { mergeOptions, setCurrentTabIndex } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getTabIndexByModule } from "@/framework/system/navigationSelectors";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";

type Props = Pick<TopBarProps, "mergeTopNavBarOptions"> & { componentId: string };

const goHome = () => setCurrentTabIndex(getTabIndexByModule(store.getState(), "vimo-home-revamp"));

/** Sets up the top bar of a tab's first screen. No screen is below it, so the back button opens the home screen. */
export function useTabTopBar({ componentId, mergeTopNavBarOptions }: Props): void {
  useEffect(() => {
    const icon = getIcon({ name: { iosName: "chevron-back", androidName: "arrow-back-ios" } });
    const onPress = ({ buttonId }: { buttonId: string }) => {
      if (buttonId === "backBtn") goHome();
    };
    const topBar = { visible: true, leftButtons: [{ id: "backBtn", icon }], onPress };
    mergeOptions({ componentId, mergeTopNavBarOptions }, { topBar });
  }, [componentId, mergeTopNavBarOptions]);
}
