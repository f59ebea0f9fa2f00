import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { UnavailablePage } from "@/src/components/Unavailable";
import { DocumentRow, NoDocuments } from "@/src/shared/policies/group/documentParts";
import { getDocument } from "@/src/shared/policies/group/selectors";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { showDocumentError } from "@/src/utils/showDocumentError";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { loadEBDocuments, openEBDocument } from "./documentService";

interface Props {
  /** Only the first policy's documents are shown. Undefined if a link has opened the screen by its name. */
  data?: readonly Policy[];
}

function PolicyDocuments({ policy }: { policy: Policy }) {
  const language = useSelector(getLanguage);
  const { ebDocumentList, error } = useSelector(getDocument);
  const load = () => {
    loadEBDocuments(language, policy.id);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen keeps its policy
  useEffect(load, []);

  if (Object.keys(error).length > 0) return <UnavailablePage onReload={load} />;
  return (
    <View style={styles.screen}>
      <JovText style={styles.caption}>{t("UI_DOCUMENT_POLICY")}</JovText>
      <JovText style={styles.policy}>
        {`${t("UI_VIMO_EB_DOCUMENT_POLICYNO")} ${policy.policyNumber} ${t("UI_VIMO_EB_DOCUMENT_CERTIFICATENO")}${policy.certificateNumber ?? ""}`}
      </JovText>
      <ScrollView>
        {ebDocumentList.length === 0 && <NoDocuments />}
        {ebDocumentList.map(({ id, description }) => (
          <DocumentRow key={id} description={description} onPress={() => openEBDocument(id).catch(showDocumentError)} />
        ))}
      </ScrollView>
    </View>
  );
}

/** The old list of a policy's documents. `vimo-eb-revamp` has the new one. */
export const DocumentsScreen = ({ data: [policy] = [] }: Props) =>
  policy ? <PolicyDocuments policy={policy} /> : <NoDocuments />;

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 16, backgroundColor: "$white" },
  caption: { marginBottom: 8, color: "#696869", fontSize: 16 },
  policy: {
    marginBottom: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: "#ccc",
    borderRadius: 8,
    color: "#696869",
    fontSize: 16,
  },
});
