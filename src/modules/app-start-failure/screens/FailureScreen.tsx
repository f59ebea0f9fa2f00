// Shown when the app can't start. Needs neither the network nor a configuration.
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { getLogger } from "@/framework/log/getLogger";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { appStart } from "@/framework/system/appActions";
import { isFilled } from "@/framework/system/isFilled";
import { getAppStartError } from "@/framework/system/moduleConfigSelectors";
import { getDestination } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { getIsLogin } from "@/net/auth/authSelectors";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { onAppState } from "@/platform/device/appState";
import { ErrorPage } from "@/src/components/ErrorPage";
import { confirmSignOut } from "@/src/shared/identity/confirmSignOut";
import { getFullVersion } from "@/src/utils/fullVersion";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { definition } from "../definition";
import "../texts";

const logger = getLogger(definition.moduleName);

/** After more taps on the picture than this, the screen shows the error itself, for the support team. */
const TOUCHES_BEFORE_ERROR = 10;

function describeError(state: RootState): string {
  const error = getAppStartError(state);
  return isFilled(error) ? JSON.stringify(error, null, 2).replaceAll("\\n", "\n") : "";
}

function FailureScreen({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  const isLogin = useSelector(getIsLogin);
  // True if a link is waiting for the PIN. "Retry" then opens the PIN screen, not the one with LOGIN: a press on LOGIN
  // would drop the link.
  const asksForPasscode = useSelector((state: RootState) => getIsLogin(state) && getDestination(state) !== null);
  const build = useSelector(getFullVersion);
  const error = useSelector(describeError);
  const [touches, setTouches] = useState(0);
  useStatusBar(componentId, "dark");
  useAnnouncement(t("UI_APP_START_FAILURE_TITLE"));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure mounts the screen again
  useEffect(() => logger.error(`App Start Failure: ${error}`), []);

  const retry = () => void dispatch(appStart({ asksForPasscode }));
  // The network may be back when the customer returns to the app.
  useEffect(() => onAppState((state) => state === "active" && retry()));

  const buttons = [{ label: t("UI_APP_START_FAILURE_RETRY"), onPress: retry }];
  if (isLogin) buttons.push({ label: t("UI_APP_START_FAILURE_SIGN_OUT"), onPress: () => void confirmSignOut() });
  return (
    <ErrorPage
      header={<JovText style={styles.header}>{t("UI_APP_START_FAILURE_HEADER")}</JovText>}
      onPressPicture={() => setTouches((count) => count + 1)}
      note={<JovText style={styles.version}>{`${t("UI_APP_START_FAILURE_VERSION")} ${build}`}</JovText>}
      buttons={buttons}
    >
      {touches > TOUCHES_BEFORE_ERROR ? (
        <JovText style={styles.error}>{error}</JovText>
      ) : (
        <>
          <JovText role="heading" style={styles.title}>
            {t("UI_APP_START_FAILURE_TITLE")}
          </JovText>
          <JovText style={styles.message}>{t("UI_APP_START_FAILURE_MESSAGE")}</JovText>
        </>
      )}
    </ErrorPage>
  );
}
FailureScreen.displayName = "FailureScreen";

export const failureScreenBinding = bindScreenInfo(definition.moduleName, "home")(FailureScreen, null);

const styles = StyleSheet.create({
  header: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 24, textAlign: "center" },
  title: { marginHorizontal: 25, color: "$textColor", fontWeight: "600", lineHeight: 24, textAlign: "center" },
  message: { margin: 16, color: "$textColor", lineHeight: 24, textAlign: "center" },
  error: { alignSelf: "stretch", marginHorizontal: 25, color: "$textColor", fontSize: "$fontSizeCaption1" },
  version: { color: "#767676", fontSize: "$fontSizeCaption1", lineHeight: 18, textAlign: "center" },
});
