// Replaces a screen or web page that can't load. The caller decides what the buttons do.
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { ErrorPage } from "./ErrorPage";
import { type OkAndReloadActions, okAndReloadButtons } from "./PageButtons";
import { useNoticeAnnouncement } from "./useNoticeAnnouncement";

interface NetworkErrorViewProps extends OkAndReloadActions {
  /** Replaces the default message. */
  customMessage?: string;
  loading?: boolean;
  /** Accepted, but not used. */
  currentScreenId?: string;
}

export function NetworkErrorView({ customMessage, loading, ...actions }: NetworkErrorViewProps) {
  const message = loading ? undefined : customMessage || t("UI_ERROR_NETWORK_NOT_REACHABLE");
  const { button, press } = useNoticeAnnouncement(message);
  const buttons = okAndReloadButtons(actions).map(({ label, onPress }, index) => ({
    label,
    onPress: () => void press(onPress),
    ref: index === 0 ? button : undefined,
  }));
  return (
    <ErrorPage buttons={buttons} footer={loading && <Spinner style={styles.spinner} />}>
      {message && <JovText style={styles.message}>{message}</JovText>}
    </ErrorPage>
  );
}

const styles = StyleSheet.create({
  message: { margin: 25, color: "$textColor", fontSize: "$fontSizeBodyText2", lineHeight: 24, textAlign: "center" },
  spinner: { marginBottom: 16 },
});
