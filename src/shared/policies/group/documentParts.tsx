// Parts of the document lists in both employee-benefit features.
import { View } from "react-native";
import { t } from "@/framework/texts";
import { IconsSelector } from "@/src/components/IconsSelector";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "./texts";

export const NoDocuments = () => <JovText style={styles.none}>{t("UI_DOCUMENT_EMPTY_PAGE")}</JovText>;

interface DocumentRowProps {
  description: string;
  isDownloading?: boolean;
  onPress(): void;
}

export const DocumentRow = ({ description, isDownloading, onPress }: DocumentRowProps) => (
  <JovTouchableOpacity gaEnabled gaText={description} onPress={onPress} style={styles.row}>
    <View style={styles.sign}>
      {isDownloading ? (
        <Spinner size="small" />
      ) : (
        <IconsSelector set="FontAwesome" name="download" style={styles.download} />
      )}
    </View>
    <JovText style={styles.description}>{description}</JovText>
  </JovTouchableOpacity>
);

const styles = StyleSheet.create({
  none: { marginTop: 32, color: "$textColor", fontSize: 22, lineHeight: 28, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingVertical: 8 },
  sign: { width: 24, marginRight: 12, alignItems: "center" },
  download: { color: "#494df4", fontSize: 16 },
  description: { flex: 1, color: "#494df4", fontSize: 16, fontWeight: "600" },
});
