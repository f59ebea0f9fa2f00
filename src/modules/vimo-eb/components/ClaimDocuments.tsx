// The photos in one category of documents, and the box that adds another photo.
import { useEffect, useRef, useState } from "react";
import { Image, View } from "react-native";
import { t } from "@/framework/texts";
import { announce } from "@/platform/accessibility/announce";
import { moveScreenReaderFocus } from "@/platform/accessibility/screenReaderFocus";
import { getViewableAddress } from "@/platform/storage/files";
import { IconsSelector } from "@/src/components/IconsSelector";
import type { DocumentCategory, EBClaimDocument } from "@/src/shared/policies/group/claimTypes";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { addPhoto } from "../claim/addPhoto";
import { removeDocument } from "../claim/changeClaim";
import { documentsOf, MAX_DOCUMENTS } from "../claim/claimRules";
import { documentName } from "../claim/documentTexts";
import { claimStyles } from "./claimStyles";
import { useClaim } from "./withClaim";
import "../claim/texts";

const ICONS = "MaterialCommunityIcons";

function Thumbnail({ path }: { path: string }) {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    getViewableAddress(path).then(setAddress, () => undefined);
  }, [path]);
  return <Image source={address ? { uri: address } : undefined} style={styles.thumbnail} accessible={false} />;
}

interface DocumentProps {
  path: string;
  name: string;
  onDelete(): void;
}

const DocumentRow = ({ path, name, onDelete }: DocumentProps) => (
  <View style={styles.row}>
    <Thumbnail path={path} />
    <JovText style={[claimStyles.text, styles.grows]}>{name}</JovText>
    <JovTouchableOpacity
      aria-label={t("UI_EB_MAKE_CLAIM_DELETE_DOCUMENT", { name })}
      gaEnabled
      gaText="Delete icon"
      onPress={onDelete}
      style={styles.delete}
    >
      <IconsSelector set={ICONS} name="delete" style={styles.deleteIcon} />
    </JovTouchableOpacity>
  </View>
);

/**
 * Announces added and deleted photos. The list is below the button, so screen reader users wouldn't notice the change.
 */
function useAnnouncedPhotos(count: number): void {
  const last = useRef(count);
  useEffect(() => {
    if (count > last.current) announce(t("UI_EB_MAKE_CLAIM_DOCUMENT_ADDED", { name: documentName(count) }));
    // Doesn't name the deleted photo: the next one has moved up and has its name now.
    if (count < last.current) announce(t("UI_EB_MAKE_CLAIM_DOCUMENT_DELETED", { count }));
    last.current = count;
  }, [count]);
}

interface Props {
  category: DocumentCategory;
  /** Names the documents to add. */
  label: string;
  hint?: string;
}

export function ClaimDocuments({ category, label, hint }: Props) {
  const { id: claimId, form } = useClaim();
  const documents = documentsOf(form, category);
  const box = useRef<View>(null);
  const [deletions, setDeletions] = useState(0);
  // Moves the focus to the box after a photo was deleted. Otherwise screen readers would continue with the next delete
  // button.
  useEffect(() => {
    if (deletions > 0) moveScreenReaderFocus(box.current);
  }, [deletions]);
  useAnnouncedPhotos(documents.length);
  const [isAdding, setIsAdding] = useState(false);
  const isFull = documents.length >= MAX_DOCUMENTS;
  const isClosed = isAdding || isFull;
  const add = async () => {
    if (isAdding) return;
    setIsAdding(true);
    await addPhoto({ claimId, category }).finally(() => setIsAdding(false));
  };
  const remove = (document: EBClaimDocument) => {
    removeDocument(claimId, category, document);
    setDeletions((count) => count + 1);
  };
  return (
    <View style={styles.documents}>
      <JovTouchableOpacity
        ref={box}
        aria-label={hint ? `${label}, ${hint}` : label}
        // The button stays enabled while a photo is added. If it were disabled, it would lose the keyboard focus.
        disabled={isFull}
        gaEnabled
        gaText={label}
        onPress={add}
        style={[styles.box, isClosed && styles.closedBox]}
      >
        {isAdding ? (
          // Has no name, so that screen readers don't announce "Loading": the phone is asking where the photo comes
          // from.
          <Spinner name="" size="small" style={styles.spinner} />
        ) : (
          <IconsSelector set={ICONS} name="camera-plus-outline" style={[styles.icon, isClosed && styles.closed]} />
        )}
        <View style={styles.grows}>
          <JovText style={[styles.label, isClosed && styles.closed]}>{label}</JovText>
          {hint && <JovText style={claimStyles.hint}>{hint}</JovText>}
        </View>
      </JovTouchableOpacity>
      {documents.map((document, index) => (
        <DocumentRow
          key={document.uri}
          path={document.uri}
          name={documentName(index + 1)}
          onDelete={() => remove(document)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  documents: { gap: 8 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 72,
    padding: 16,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "$vimoAppColor",
    borderRadius: 8,
    backgroundColor: "$white",
  },
  closedBox: { borderColor: "$grayBorderColor" },
  closed: { color: "#696869" },
  icon: { width: 40, color: "$vimoAppColor", fontSize: 32, textAlign: "center" },
  spinner: { marginHorizontal: 8 },
  label: { color: "$vimoAppColor", fontSize: "$fontSizeBodyText1", lineHeight: 20, fontWeight: "600" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingLeft: 16 },
  thumbnail: { width: 30, height: 30, borderWidth: 1, borderColor: "$grayBorderColor", borderRadius: 4 },
  grows: { flex: 1 },
  delete: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  deleteIcon: { color: "#696869", fontSize: 24 },
});
