// Lets the customer choose a picture or a document. What comes back is a copy of the app's own.
import * as DocumentPicker from "expo-document-picker";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import * as ImagePicker from "expo-image-picker";
import { uuid } from "../crypto/uuid";
import { ask } from "../device/permissions";
import { markHandled } from "../markHandled";
import { filesIn, folders, isPhoneFull, move, readBase64, remove, size } from "../storage/files";
import { fileAddress, folderOf } from "../storage/paths";
import { CAMERA_REFUSED, fitted, PHONE_FULL, pictureName } from "./pictureSizes";

export interface PictureOptions {
  maxWidth: number;
  maxHeight: number;
  base64?: boolean;
  /** The album is left alone. */
  saveToPhotos?: false;
  /** Where the app's own copy lies. Without it, among those that `removePickedPictures` deletes. */
  folder?: string;
}

export interface PickedPicture {
  uri: string;
  fileName: string;
  /** In bytes. */
  size: number;
  base64?: string;
}

export type Picked = { didCancel: true } | { errorMessage: string } | { assets: PickedPicture[] };

export interface PickedDocument {
  name: string;
  uri: string;
  size?: number;
}

const pictures = (): string => `${folders().temporary}/pictures`;

/** An iPhone's album makes JPEGs of what not everybody reads, such as HDR screenshots. */
const { Compatible } = ImagePicker.UIImagePickerPreferredAssetRepresentationMode;

/** The package's copy in full size goes, and so does what the phone holds in memory for it. */
async function shrink(asset: ImagePicker.ImagePickerAsset, options: PictureOptions, format: SaveFormat) {
  const context = ImageManipulator.manipulate(asset.uri);
  try {
    const whole = asset.width > 0 ? asset : await context.renderAsync();
    const image = await context.resize(fitted(whole, options)).renderAsync();
    const saved = await image.saveAsync({ format, compress: 0.8 });
    image.release();
    return saved;
  } finally {
    context.release();
    remove(asset.uri);
  }
}

async function keep(asset: ImagePicker.ImagePickerAsset, options: PictureOptions): Promise<PickedPicture> {
  const isPng = asset.mimeType === "image/png";
  const saved = await shrink(asset, options, isPng ? SaveFormat.PNG : SaveFormat.JPEG);
  const extension = isPng ? "png" : "jpg";
  const uri = `${options.folder ?? pictures()}/${uuid()}.${extension}`;
  await move(saved.uri, uri);
  return {
    uri,
    fileName: pictureName(asset.fileName, extension),
    size: await size(uri),
    base64: options.base64 ? await readBase64(uri) : undefined,
  };
}

type Launch = typeof ImagePicker.launchCameraAsync;

async function pick(launch: Launch, options: PictureOptions): Promise<Picked> {
  try {
    const { canceled, assets } = await launch({
      mediaTypes: ["images"],
      quality: 1,
      preferredAssetRepresentationMode: Compatible,
    });
    if (canceled) return { didCancel: true };
    return { assets: await Promise.all(assets.map((asset) => keep(asset, options))) };
  } catch (error) {
    if (await isPhoneFull()) return { errorMessage: PHONE_FULL };
    return { errorMessage: error instanceof Error ? error.message : String(error) };
  }
}

let hasLooked = false;

/**
 * With the app's process Android ends all that the package knows. But the camera's file is still in the package's folder:
 * while the app runs, nothing stays there.
 */
async function leftPhotos(): Promise<ImagePicker.ImagePickerAsset[]> {
  if (hasLooked) return [];
  hasLooked = true;
  const paths = await filesIn(`${folderOf(folders().cache)}/ImagePicker`);
  const files = await Promise.all(paths.map(async (path) => ({ path, size: await size(path) })));
  // Whoever takes no photo leaves an empty one. A second one is a copy, perhaps half of it.
  const [photo, ...others] = files.sort((one, other) => other.size - one.size);
  await Promise.all(others.map(({ path }) => remove(path)));
  return photo?.size ? [{ uri: fileAddress(photo.path), width: 0, height: 0 }] : [];
}

/** What was taken or chosen while Android had closed the app behind its camera. The phone gives it once. */
async function pending(): Promise<ImagePicker.ImagePickerResult> {
  const result = await ImagePicker.getPendingResultAsync();
  if (result && "canceled" in result) return result;
  const assets = await leftPhotos();
  return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
}

/** What nobody has asked for must not pass for what comes now. */
const afterPending =
  (launch: Launch): Launch =>
  async (options) => {
    const { assets } = await pending();
    for (const { uri } of assets ?? []) remove(uri);
    return launch(options);
  };

export const choosePicture = (options: PictureOptions): Promise<Picked> =>
  pick(afterPending(ImagePicker.launchImageLibraryAsync), options);

/** For who had asked for a picture when Android ended the app. */
export const pendingPicture = (options: PictureOptions): Promise<Picked> => pick(pending, options);

/** Asks for the camera first and waits for the answer: without it the camera doesn't open. */
export async function takePicture(options: PictureOptions): Promise<Picked> {
  const status = await ask("camera").catch(() => "unavailable");
  if (status !== "granted") return { errorMessage: CAMERA_REFUSED };
  return pick(afterPending(ImagePicker.launchCameraAsync), options);
}

async function pickPdf(): Promise<PickedDocument> {
  const { canceled, assets } = await DocumentPicker.getDocumentAsync({ type: "application/pdf" });
  const [document] = assets ?? [];
  if (canceled || !document) throw new Error("User cancelled document picker");
  const uri = `${folders().cache}/documents/${uuid()}.pdf`;
  await move(document.uri, uri);
  return { name: document.name, uri, size: document.size };
}

/** Rejects when the customer cancels. */
export const choosePdf = (): Promise<PickedDocument> => markHandled(pickPdf());

/** Deletes the copies of all pictures that were taken or chosen, but for those in a folder of their own. */
export const removePickedPictures = (): Promise<void> => remove(pictures());
