// Lets the customer choose a file for a web page: a new photo, one from the album, or a PDF.
import { t } from "@/framework/texts";
import { choose } from "@/platform/dialogs/dialogs";
import { choosePdf, choosePicture, type Picked, takePicture } from "@/platform/media/pickers";
import { fileSize as sizeOf } from "@/platform/storage/files";
import { showPictureError } from "@/src/utils/showPictureError";
import "../texts";

interface PickedFile {
  uri: string;
  fileName: string;
  /** For pictures the length of the Base64 text, for documents the size in bytes. */
  size: number;
}

type SelectedFile =
  | { file: { uri: string; fileName: string; error?: "INVALID_FILE_SIZE" }; error?: undefined }
  /** No file was picked. `error` says why. */
  | { error: string; file?: undefined };

const pictureOptions = { maxWidth: 1000, maxHeight: 1000, saveToPhotos: false } as const;

function firstPicture(picked: Picked): PickedFile {
  if ("didCancel" in picked) throw new Error("User cancelled image picker");
  if ("errorMessage" in picked) {
    showPictureError(picked.errorMessage);
    throw new Error(picked.errorMessage);
  }
  const [picture] = picked.assets;
  if (!picture) throw new Error("There is no picture");
  return { uri: picture.uri, fileName: picture.fileName, size: 4 * Math.ceil(picture.size / 3) };
}

async function pickDocument(): Promise<PickedFile> {
  const { uri, name, size } = await choosePdf();
  return { uri, fileName: name, size: size || (await sizeOf(uri)) };
}

const sources = new Map([
  ["camera", async () => firstPicture(await takePicture(pictureOptions))],
  ["imageLibrary", async () => firstPicture(await choosePicture(pictureOptions))],
  ["fileLibrary", pickDocument],
]);

async function pickFile(): Promise<PickedFile> {
  const items = [
    { id: "camera", label: t("UI_TAKE_PHOTO") },
    { id: "imageLibrary", label: t("UI_CHOOSE_FORM_LIBRARY") },
    { id: "fileLibrary", label: t("UI_CHOOSE_FORM_DOCUMENT") },
  ];
  const id = await choose({ items, cancel: t("UI_CANCEL") });
  const pick = sources.get(id ?? "");
  if (!pick) throw new Error("No action selected");
  return pick();
}

/** Never rejects: a failure is in `error`. A `maxFileSize` of 0 means no limit. */
export async function selectFile(maxFileSize = 0): Promise<SelectedFile> {
  try {
    const { uri, fileName, size } = await pickFile();
    const isTooLarge = maxFileSize > 0 && size > maxFileSize;
    return { file: { uri, fileName, ...(isTooLarge && { error: "INVALID_FILE_SIZE" }) } };
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) };
  }
}
