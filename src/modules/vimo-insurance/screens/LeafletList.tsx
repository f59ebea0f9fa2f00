import { useCallback, useState } from "react";
import { View } from "react-native";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { t } from "@/framework/texts";
import { downloadAndOpenPdf } from "@/net/pdf";
import { PolicyList, type PolicyListProps } from "@/src/shared/policies/PolicyList";
import type { OnPressPolicy } from "@/src/shared/policies/PolicyListSection";
import { policyCardStyles } from "@/src/shared/policies/policyCardStyles";
import { getLeafletUrlObj } from "@/src/shared/stepBonus/selectors";
import { showDocumentError } from "@/src/utils/showDocumentError";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { leafletAddress } from "./leafletAddress";

function NoLeaflets() {
  return (
    <View style={policyCardStyles.card}>
      <JovText style={styles.message}>{t("UI_INSURANCE_FEATURE_UNAVAILABLE")}</JovText>
    </View>
  );
}

/** The customer's policies of the step-bonus programme. Each opens the leaflet of its plan. */
export function LeafletList(props: PolicyListProps) {
  const [language] = useState(() => getLanguage(store.getState()));

  const openLeaflet = useCallback<OnPressPolicy>(
    (_id, entityCode, plan) => {
      const pdfUrl = leafletAddress(getLeafletUrlObj(store.getState()), language, entityCode, plan);
      if (!pdfUrl) return void store.dispatch(openUnavailableOverlay());
      downloadAndOpenPdf({ payload: { pdfUrl } }).catch(showDocumentError);
    },
    [language],
  );

  return <PolicyList {...props} featureId="viewleaflet" onPressPolicy={openLeaflet} noPolicies={<NoLeaflets />} />;
}

const styles = StyleSheet.create({
  message: { color: "$textColor", lineHeight: 24 },
});
