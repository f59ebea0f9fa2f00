import { ScrollView } from "react-native";
import { t } from "@/framework/texts";
import { type OkAndReload, okAndReload, PageButtons } from "@/src/components/PageButtons";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";

interface OopsErrorViewProps extends OkAndReload {
  customTitle?: string;
  customMessage?: string;
}

/** Covers its parent. Without texts of its own, it tells of the network. */
export function OopsErrorView({ customTitle, customMessage, ...actions }: OopsErrorViewProps) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <VimoText name="AppMobilePageTitle/Left/MineShaft" role="heading">
        {customTitle || t("UI_OOPS")}
      </VimoText>
      <VimoText name="BodyTextS/short-paragraph-15em/Left/MineShaft">
        {customMessage || t("UI_ERROR_NETWORK_NOT_REACHABLE")}
      </VimoText>
      <PageButtons buttons={okAndReload(actions)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: "$bgColorCellTitle" },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 32 },
});
