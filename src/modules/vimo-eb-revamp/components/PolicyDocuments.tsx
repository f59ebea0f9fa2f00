import { pick } from "es-toolkit/object/pick";
import { useMemo, useState } from "react";
import { ScrollView } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { openPdfFile } from "@/net/pdf";
import { LoadingView } from "@/src/components/LoadingView";
import { UnavailablePage } from "@/src/components/Unavailable";
import { trackDownloadDocuments } from "@/src/shared/analytics/actions/analyticsEvents";
import { NoDocuments } from "@/src/shared/policies/group/documentParts";
import * as selectors from "@/src/shared/policies/groupCards/selectors";
import type { DocumentListRequest, EbRevampPolicyState, PolicyDocument } from "@/src/shared/policies/groupCards/types";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { type PolicyReply, usePolicyResponse } from "@/src/shared/policies/usePolicyResponse";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { downloadDocumentRequest, fetchDocumentListRequest } from "../actions/documentActions";
import { groupDocuments } from "../documentGroups";
import { DocumentCategorySection } from "./DocumentCategorySection";
import "../texts";

const list: PolicyReply<DocumentListRequest, Partial<EbRevampPolicyState>> = {
  request: fetchDocumentListRequest,
  getReply: selectors.getPolicyState,
  getEntry: selectors.getDocumentsOwner,
  getIsLoading: selectors.getAreDocumentsLoading,
};

const ownerOf = (policy: Policy) =>
  pick(policy, ["policyNumber", "entityCode", "certificateNumber", "dependentNumber"]);

function useGroups(documents: readonly PolicyDocument[] | undefined) {
  const categories = useSelector(selectors.getDocumentCategory);
  const limit = useSelector(selectors.getDocumentCategoryNumber);
  return useMemo(() => groupDocuments(documents ?? [], categories, limit), [documents, categories, limit]);
}

export function PolicyDocuments({ componentId, policy }: { componentId: string; policy: Policy }) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const owner = ownerOf(policy);
  const { reply, isLoading, ask } = usePolicyResponse(list, componentId, { ...owner, locale: language });
  const { documents = [], documentFiles, downloadingDocumentId } = reply;
  const groups = useGroups(reply.documents);
  /** True or false for each category that the customer has opened or closed. At first, only the first one is open. */
  const [isOpen, setOpen] = useState<Readonly<Record<string, boolean>>>({});

  const onPressDocument = ({ documentId, description }: PolicyDocument) => {
    const payload = {
      event: "trackEvent",
      eventCategory: "document - EB",
      eventAction: "download",
      eventLabel: description,
    };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    trackDownloadDocuments("EB", description);
    const download = () => dispatch(downloadDocumentRequest({ ...owner, documentId, title: description }));
    const path = documentFiles?.[documentId];
    // The system may have deleted the file, which is in the cache folder.
    if (path) openPdfFile(path, description).catch(download);
    else download();
  };

  if (isLoading) return <LoadingView />;
  if (reply.documentsState === "failed") return <UnavailablePage onReload={ask} />;
  if (documents.length === 0) return <NoDocuments />;
  return (
    <>
      <JovText role="heading" style={styles.heading}>
        {`${t("UI_DOWNLOAD_DOCUMENTS_LABEL")} (${documents.length})`}
      </JovText>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {groups.map((group, index) => {
          const isExpanded = isOpen[group.category] ?? index === 0;
          return (
            <DocumentCategorySection
              key={group.category}
              label={resolveMultiLangStringByLang(group.label, language)}
              documents={group.documents}
              downloadingDocumentId={downloadingDocumentId}
              isExpanded={isExpanded}
              onToggle={() => setOpen({ ...isOpen, [group.category]: !isExpanded })}
              onPressDocument={onPressDocument}
            />
          );
        })}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 8, color: "$textColor", fontSize: 16, fontWeight: "600" },
  list: { flex: 1, borderTopWidth: StyleSheet.hairlineWidth, borderColor: "#ccc" },
  content: { paddingBottom: 24 },
});
