import { Image, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { Unavailable } from "@/src/components/Unavailable";
import { fetchAllInboxMessages } from "@/src/shared/notifications/actions/sfmcActions";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getInboxState } from "../selectors";

/**
 * Shown in place of messages: a spinner while the inbox loads, a retry button if that failed, or a text if the inbox is
 * empty.
 */
export function EmptyView() {
  const dispatch = useDispatch();
  const inbox = useSelector(getInboxState);
  if (inbox === "failed") {
    return <Unavailable onReload={() => dispatch(fetchAllInboxMessages())} style={styles.failed} />;
  }
  return (
    <View style={styles.view}>
      {inbox === "loading" ? (
        <Spinner />
      ) : (
        <>
          <Image source={require("../assets/email-dark-circle.png")} style={styles.picture} />
          <JovText style={styles.text}>{t("UI_HAVE_NO_NOTIFICATIONS")}</JovText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 48 },
  /** Keeps the content clear of the chat button, which covers the end of the list. */
  failed: { paddingBottom: 80 },
  picture: { width: 72, height: 72 },
  text: { color: "#666666", lineHeight: 22, textAlign: "center" },
});
