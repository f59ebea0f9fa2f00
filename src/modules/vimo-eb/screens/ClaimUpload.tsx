import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { choosePicture } from "@/platform/pickers";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { addDocument } from "../claim/changeClaim";
import { documentsOf, hasRequiredDocuments } from "../claim/claimRules";
import { openClaimStep } from "../claim/openClaimStep";
import { watchClaim } from "../claim/watchClaim";
import { getClaimForm } from "../selectors";
import "../claim/texts";

async function addReceipt(): Promise<void> {
  const isSameClaim = watchClaim();
  const picked = await choosePicture({ maxWidth: 1000, maxHeight: 1000, saveToPhotos: false });
  const [picture] = "assets" in picked ? picked.assets : [];
  if (picture && isSameClaim()) addDocument("receipt", { uri: picture.uri, fileName: picture.fileName });
}

export function ClaimUpload({ componentId }: { componentId: string }) {
  const form = useSelector(getClaimForm);
  const isComplete = hasRequiredDocuments(form);
  return (
    <ScrollView>
      <VimoButton label={t("UI_EB_MAKE_CLAIM_EXPANSION_UPLOAD_DOCS_OFFICIAL")} onPress={addReceipt} />
      {documentsOf(form, "receipt").map(({ uri, fileName }) => (
        <JovText key={uri}>{fileName}</JovText>
      ))}
      <VimoButton
        label={t("UI_NEXT")}
        disabled={!isComplete}
        onPress={() => isComplete && openClaimStep(componentId, "makeNewClaimReview")}
      />
    </ScrollView>
  );
}
