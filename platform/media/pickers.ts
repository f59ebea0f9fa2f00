// Lets the customer choose a picture or a document. Returns the app's own copy of it.
import * as DocumentPicker from "expo-document-picker";
import { ImageManipulator, SaveFormat } from "expo-image-manipulator";
import * as ImagePicker from "expo-image-picker";
import { uuid } from "../crypto/uuid";
import { requestPermission } from "../device/permissions";
import { markHandled } from "../markHandled";
import { fileSize, filesIn, folders, isPhoneFull, move, readBase64, remove } from "../storage/files";
import { fileAddress, folderOf } from "../storage/paths";
import { CAMERA_REFUSED, PHONE_FULL, pictureName, scaleToFit } from "./pictureRules";

export interface PictureOptions {
  maxWidth: number;
  maxHeight: number;
  base64?: boolean;
  /** Photos are never saved to the customer's album. */
  saveToPhotos?: false;
  /** The folder for the app's copy. By default, it's the one that `removePickedPictures` deletes. */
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

/** iOS: lets the system convert pictures that the app can't resize, such as HDR screenshots, to JPEG. */
const { Compatible } = ImagePicker.UIImagePickerPreferredAssetRepresentationMode;

/** Resolves with a smaller copy. Deletes the package's copy in full size, and frees its memory. */
async function shrink(asset: ImagePicker.ImagePickerAsset, options: PictureOptions, format: SaveFormat) {
  const context = ImageManipulator.manipulate(asset.uri);
  try {
    const whole = asset.width > 0 ? asset : await context.renderAsync();
    const image = await context.resize(scaleToFit(whole, options)).renderAsync();
    const saved = await image.saveAsync({ format, compress: 0.8 });
    image.release();
    return saved;
  } finally {
    context.release();
    remove(asset.uri);
  }
}

async function savePicture(asset: ImagePicker.ImagePickerAsset, options: PictureOptions): Promise<PickedPicture> {
  const isPng = asset.mimeType === "image/png";
  const saved = await shrink(asset, options, isPng ? SaveFormat.PNG : SaveFormat.JPEG);
  const extension = isPng ? "png" : "jpg";
  const uri = `${options.folder ?? pictures()}/${uuid()}.${extension}`;
  await move(saved.uri, uri);
  return {
    uri,
    fileName: pictureName(asset.fileName, extension),
    size: await fileSize(uri),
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
    return { assets: await Promise.all(assets.map((asset) => savePicture(asset, options))) };
  } catch (error) {
    if (await isPhoneFull()) return { errorMessage: PHONE_FULL };
    return { errorMessage: error instanceof Error ? error.message : String(error) };
  }
}

let hasSearched = false;

/**
 * Android: finds the photo that was taken while the system had killed the app. The package has forgotten it by then,
 * but its file is still in the package's folder. That folder is empty otherwise. Only the first call searches.
 */
async function findLeftPhotos(): Promise<ImagePicker.ImagePickerAsset[]> {
  if (hasSearched) return [];
  hasSearched = true;
  const paths = await filesIn(`${folderOf(folders().cache)}/ImagePicker`);
  const files = await Promise.all(paths.map(async (path) => ({ path, size: await fileSize(path) })));
  // If the customer took no photo, the file is empty. A second file is a copy, perhaps an incomplete one.
  const [photo, ...others] = files.sort((one, other) => other.size - one.size);
  await Promise.all(others.map(({ path }) => remove(path)));
  return photo?.size ? [{ uri: fileAddress(photo.path), width: 0, height: 0 }] : [];
}

/**
 * Resolves with a picture that was taken or chosen while Android had killed the app. The system returns it only once.
 */
async function pending(): Promise<ImagePicker.ImagePickerResult> {
  const result = await ImagePicker.getPendingResultAsync();
  if (result && "canceled" in result) return result;
  const assets = await findLeftPhotos();
  return assets.length > 0 ? { canceled: false, assets } : { canceled: true, assets: null };
}

/**
 * Before the customer takes or chooses a picture, deletes an earlier one that `recoverPicture` was never called for.
 * Otherwise, it could be mistaken for the new one.
 */
const withoutOldPictures =
  (launch: Launch): Launch =>
  async (options) => {
    const { assets } = await pending();
    for (const { uri } of assets ?? []) remove(uri);
    return launch(options);
  };

export const choosePicture = (options: PictureOptions): Promise<Picked> =>
  pick(withoutOldPictures(ImagePicker.launchImageLibraryAsync), options);

/**
 * Resolves with the picture that the customer was taking or choosing when Android killed the app, or with `didCancel`.
 */
export const recoverPicture = (options: PictureOptions): Promise<Picked> => pick(pending, options);

/** Requests the permission first, because the camera doesn't open without it. */
export async function takePicture(options: PictureOptions): Promise<Picked> {
  const status = await requestPermission("camera").catch(() => "unavailable");
  if (status !== "granted") return { errorMessage: CAMERA_REFUSED };
  return pick(withoutOldPictures(ImagePicker.launchCameraAsync), options);
}

async function pickPdf(): Promise<PickedDocument> {
  const { canceled, assets } = await DocumentPicker.getDocumentAsync({ type: "application/pdf" });
  const [document] = assets ?? [];
  if (canceled || !document) throw new Error("User cancelled document picker");
  const uri = `${folders().cache}/documents/${uuid()}.pdf`;
  await move(document.uri, uri);
  return { name: document.name, uri, size: document.size };
}

/** Rejects if the customer cancels. */
export const choosePdf = (): Promise<PickedDocument> => markHandled(pickPdf());

/** Deletes the copies of all pictures, apart from those with a `folder` of their own. */
export const removePickedPictures = (): Promise<void> => remove(pictures());
