import { View } from "react-native";
import { IconsSelector } from "@/src/components/IconsSelector";
import { DocumentRow } from "@/src/shared/policies/group/documentParts";
import type { PolicyDocument } from "@/src/shared/policies/groupCards/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  label: string;
  documents: readonly PolicyDocument[];
  downloadingDocumentId?: string;
  isExpanded: boolean;
  onToggle(): void;
  onPressDocument(document: PolicyDocument): void;
}

/** The documents of one category. A press on the category's label shows or hides them. */
export function DocumentCategorySection(props: Props) {
  const { label, documents, downloadingDocumentId, isExpanded, onToggle, onPressDocument } = props;
  return (
    <View style={styles.category}>
      <JovTouchableOpacity
        gaEnabled
        gaText={label}
        debounceDisabled
        aria-expanded={isExpanded}
        onPress={onToggle}
        style={styles.row}
      >
        <JovText style={styles.label}>{`${label} (${documents.length})`}</JovText>
        <IconsSelector set="FontAwesome" name={isExpanded ? "angle-up" : "angle-down"} style={styles.angle} />
      </JovTouchableOpacity>
      {isExpanded &&
        documents.map((document) => (
          <DocumentRow
            key={document.documentId}
            description={document.description}
            isDownloading={document.documentId === downloadingDocumentId}
            onPress={() => onPressDocument(document)}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  category: { paddingTop: 8 },
  row: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingVertical: 8 },
  label: { flex: 1, color: "$textColor", fontSize: 16, fontWeight: "600" },
  angle: { marginLeft: 12, color: "#000", fontSize: 16 },
});
