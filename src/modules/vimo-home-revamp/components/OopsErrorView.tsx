import { ScrollView } from "react-native";
import { t } from "@/framework/texts";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { type OkAndReloadActions, okAndReloadButtons, PageButtons } from "@/src/components/PageButtons";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";

interface OopsErrorViewProps extends OkAndReloadActions {
  customTitle?: string;
  customMessage?: string;
}

/** An error page that covers its parent. Without texts of its own, it reports a network error. */
export function OopsErrorView({ customTitle, customMessage, ...actions }: OopsErrorViewProps) {
  const title = customTitle || t("UI_OOPS");
  const message = customMessage || t("UI_ERROR_NETWORK_NOT_REACHABLE");
  useAnnouncement(`${title} ${message}`);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <VimoText name="AppMobilePageTitle/Left/MineShaft" role="heading">
        {title}
      </VimoText>
      <VimoText name="BodyTextS/short-paragraph-15em/Left/MineShaft">{message}</VimoText>
      <PageButtons buttons={okAndReloadButtons(actions)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: "$bgColorCellTitle" },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 32 },
});
