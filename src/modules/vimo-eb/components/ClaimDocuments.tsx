import { useSelector } from "react-redux";
import { choosePicture } from "@/platform/pickers";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { addDocument, removeDocument } from "../claim/changeClaim";
import { documentsOf } from "../claim/claimRules";
import type { DocumentCategory } from "../claim/types";
import { watchClaim } from "../claim/watchClaim";
import { getClaimForm } from "../selectors";

async function addPhoto(category: DocumentCategory): Promise<void> {
  const isSameClaim = watchClaim();
  const picked = await choosePicture({ maxWidth: 1000, maxHeight: 1000, saveToPhotos: false });
  const [picture] = "assets" in picked ? picked.assets : [];
  if (picture && isSameClaim()) addDocument(category, { uri: picture.uri, fileName: picture.fileName });
}

interface Props {
  category: DocumentCategory;
  /** Says what to add. */
  label: string;
}

/** The photos of one category, and the box that adds one. */
export function ClaimDocuments({ category, label }: Props) {
  const documents = documentsOf(useSelector(getClaimForm), category);
  return (
    <>
      <VimoButton label={label} onPress={() => addPhoto(category)} />
      {documents.map((document, index) => (
        <JovText key={document.uri} onPress={() => removeDocument(category, document)}>
          {`Document\u00a0${index + 1}`}
        </JovText>
      ))}
    </>
  );
}
