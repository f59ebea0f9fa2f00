// Wraps a screen. During maintenance a message replaces the screen, and the upgrade page covers it when an upgrade is
// due.
import dayjs from "dayjs";
import { useEffect, useReducer } from "react";
import { useDispatch, useSelector } from "react-redux";
import { IS_TURN_OFF_APP_UPDATE_PAGE, IS_TURN_ON_APP_UPDATE_PAGE } from "@/framework/actionTypes";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { fetchSystemStatusRequest } from "@/framework/system/appActions";
import { getLanguage } from "@/framework/system/getLanguage";
import { cancelAppUpgrade } from "@/framework/system/systemActions";
import {
  getAppVersion,
  getCancelAppUpgrade,
  getForegroundTime,
  getSystemStatus,
} from "@/framework/system/systemSelectors";
import { createWrapper, type Wrapper } from "@/framework/wrappers/wrapper";
import { openUrl } from "@/platform/links/links";
import { useBackKey } from "@/src/utils/useBackKey";
import { isShowUpgrade } from "../isShowUpgrade";
import { maintenanceText } from "../maintenanceText";
import type { AppUpdateOptions } from "../types";
import { AppUpdateView } from "./AppUpdateView";
import { KeepMounted } from "./KeepMounted";
import { SystemMessageView } from "./SystemMessageView";
import type { ScreenProps } from "./SystemPage";

/**
 * Reports to the tabs and the loading overlay whether the maintenance or upgrade page is shown. Meanwhile the back key
 * does nothing.
 */
function useSystemPageFlag(isOn: boolean): void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch({ type: isOn ? IS_TURN_ON_APP_UPDATE_PAGE : IS_TURN_OFF_APP_UPDATE_PAGE });
  }, [isOn, dispatch]);
  useBackKey(() => undefined, isOn);
}

export const withAppUpdate = ({ isWrappedBySystemConfigHOC = false }: AppUpdateOptions = {}): Wrapper =>
  createWrapper("withAppUpdate", (Screen) => {
    return function WithAppUpdate(props: ScreenProps) {
      const { componentId } = props;
      const dispatch = useDispatch();
      const systemStatus = useSelector(getSystemStatus);
      const appVersion = useSelector(getAppVersion);
      const cancelTime = useSelector(getCancelAppUpgrade);
      const language = useSelector(getLanguage);

      // Renders again when the customer returns to the app, because a postponed upgrade may be due by then.
      useSelector(getForegroundTime);
      const [, renderAgain] = useReducer((times: number) => times + 1, 0);
      useScreenEvents(componentId, {
        componentDidAppear() {
          renderAgain();
          if (!isWrappedBySystemConfigHOC) dispatch(fetchSystemStatusRequest());
        },
      });

      const isDown = systemStatus?.status === "MAINTENANCE";
      const isUpgradeDue = isShowUpgrade(appVersion, cancelTime);
      useSystemPageFlag(isDown || isUpgradeDue);

      if (isDown) return <SystemMessageView screen={props} {...maintenanceText(systemStatus, language)} />;
      return (
        <>
          {isUpgradeDue && (
            <AppUpdateView
              screen={props}
              appVersion={appVersion}
              language={language}
              onPressConfirm={(url) => url && openUrl(url)}
              onPressCancel={() => dispatch(cancelAppUpgrade(dayjs().format()))}
            />
          )}
          <KeepMounted isCovered={isUpgradeDue}>
            <Screen {...props} appUpdate={isUpgradeDue} />
          </KeepMounted>
        </>
      );
    };
  });
