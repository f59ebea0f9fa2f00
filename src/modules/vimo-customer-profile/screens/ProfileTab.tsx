// The My Profile tab. All tabs are mounted at once, so this one renders its content when it's first shown.
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { setCurrentTabIndex } from "@/framework/navigation/navigationService";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { fetchPermissions } from "@/src/shared/customer/actions/permissionActions";
import { useBackKey } from "@/src/utils/useBackKey";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { getPermissions, getProfileLoading } from "../selectors";
import { styles } from "../styles";
import { ProfileScreen } from "./ProfileScreen";

interface Props {
  componentId: string;
  selectPrevTab(): void;
}

/** Fetches the permissions, unless they are already there or loading. */
function fetchMissingPermissions(): void {
  const state = store.getState();
  if (!getPermissions(state) && !getProfileLoading(state)) store.dispatch(fetchPermissions());
}

export function ProfileTab({ componentId, selectPrevTab }: Props) {
  const [wasShown, setWasShown] = useState(false);
  useStatusBar(componentId, "light");
  useBackKey(() => setCurrentTabIndex(0));
  useScreenEvents(componentId, {
    componentDidAppear() {
      fetchMissingPermissions();
      setWasShown(true);
    },
  });
  return (
    <LinearGradient colors={["#5157ee", "#94b0b8"]} style={styles.rootContainer}>
      {wasShown && <ProfileScreen selectPrevTab={selectPrevTab} />}
    </LinearGradient>
  );
}
