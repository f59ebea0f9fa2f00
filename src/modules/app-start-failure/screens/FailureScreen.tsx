// Where the app ends up when it can't start. It needs neither network nor configuration.
import { useDispatch } from "react-redux";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { appStart } from "@/framework/system/appActions";
import { t } from "@/framework/texts";
import { ErrorPage } from "@/src/components/ErrorPage";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { definition } from "../definition";
import "../texts";

function FailureScreen() {
  const dispatch = useDispatch();
  const retry = { label: t("UI_APP_START_FAILURE_RETRY"), onPress: () => dispatch(appStart()) };
  return (
    <ErrorPage header={<JovText style={styles.header}>{t("UI_APP_START_FAILURE_HEADER")}</JovText>} buttons={[retry]}>
      <JovText style={styles.title}>{t("UI_APP_START_FAILURE_TITLE")}</JovText>
      <JovText style={styles.message}>{t("UI_APP_START_FAILURE_MESSAGE")}</JovText>
    </ErrorPage>
  );
}
FailureScreen.displayName = "FailureScreen";

export const failureScreenBinding = bindScreenInfo(definition.moduleName, "home")(FailureScreen);

const styles = StyleSheet.create({
  header: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 24, textAlign: "center" },
  title: { marginHorizontal: 25, color: "$textColor", fontWeight: "600", lineHeight: 24, textAlign: "center" },
  message: { margin: 16, color: "$textColor", lineHeight: 24, textAlign: "center" },
});
