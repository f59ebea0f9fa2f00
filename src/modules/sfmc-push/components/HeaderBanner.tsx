// The banner above the messages. Asks the customer to allow notifications. Once they are allowed, explains them until
// the customer closes the banner.
import { Image, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { getReadState } from "@/src/shared/customer/selectors";
import type { ReadStateEntry } from "@/src/shared/customer/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { useNotificationSettings } from "../useNotificationSettings";

const NOTIFICATION_WELCOME_BANNER = "NOTIFICATION_WELCOME_BANNER";
const NOTIFICATION_GREETING_BANNER = "NOTIFICATION_GREETING_BANNER";

interface BannerProps {
  description: string;
  button: string;
  onPress(): void;
}

function GenericHeaderBanner({ description, button, onPress }: BannerProps) {
  return (
    <View style={styles.banner}>
      <Image source={require("../assets/push-gra-small.png")} style={styles.picture} />
      <View style={styles.content}>
        <JovText role="heading" style={styles.title}>
          {t("UI_WELCOME_BANNER_TITLE")}
        </JovText>
        <JovText style={styles.description}>{description}</JovText>
        <JovTouchableOpacity gaEnabled gaText={button} onPress={onPress} style={styles.button}>
          <JovText style={styles.buttonText}>{button}</JovText>
        </JovTouchableOpacity>
      </View>
    </View>
  );
}

const wasDismissed = (entries: readonly ReadStateEntry[]): boolean =>
  entries.some(
    (entry) => typeof entry === "object" && entry.id === NOTIFICATION_GREETING_BANNER && Boolean(entry.clickCount),
  );

export function HeaderBanner() {
  const dispatch = useDispatch();
  const { isAllowed, canAsk, change } = useNotificationSettings();
  const isGreetingDismissed = wasDismissed(useSelector(getReadState));
  const record = (banner: string) => dispatch(updateReadState(getNewReadStateObj(banner, true, 1)));

  if (!isAllowed) {
    const enable = () => {
      record(NOTIFICATION_WELCOME_BANNER);
      change();
    };
    const button = t(canAsk ? "UI_GOT_IT" : "UI_GO_TO_SETTINGS");
    return <GenericHeaderBanner description={t("UI_WELCOME_BANNER_TEXT")} button={button} onPress={enable} />;
  }
  if (isGreetingDismissed) return null;
  const dismiss = () => record(NOTIFICATION_GREETING_BANNER);
  return <GenericHeaderBanner description={t("UI_GREETING_BANNER_TEXT")} button={t("UI_GOT_IT")} onPress={dismiss} />;
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    gap: 16,
    marginTop: 16,
    marginBottom: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: "$white",
    boxShadow: "0 0 8px rgba(0, 0, 0, 0.12)",
  },
  picture: { width: 56, height: 56 },
  content: { flex: 1, alignItems: "flex-start" },
  title: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  description: { marginTop: 4, color: "$textColor", fontSize: "$fontSizeBodyText1", lineHeight: 20 },
  button: {
    marginTop: 12,
    minHeight: 36,
    justifyContent: "center",
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 18,
    backgroundColor: "$vimoAppColor",
  },
  buttonText: { color: "$white", fontSize: "$fontSizeBodyText1", fontWeight: "600", lineHeight: 20 },
});
