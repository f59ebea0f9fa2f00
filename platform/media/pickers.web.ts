// Browser: the file dialog replaces the camera, the album and the document picker. Unit tests simulate its result.
import { toBase64 } from "../crypto/base64";
import { uuid } from "../crypto/uuid";
import { requestPermission } from "../device/permissions";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall } from "../simulator";
import { folders, removeFolder, writeBase64 } from "../storage/files";
import type { Picked, PickedDocument, PickedPicture, PictureOptions } from "./pickers";
import { CAMERA_REFUSED, pictureName, scaleToFit } from "./pictureRules";

declare module "../simulator" {
  interface SimulatedAnswers {
    /** The customer's choices, which then need no dialog. If `pdf` is null, the customer cancels. */
    pickers: {
      picture: Picked | undefined;
      pdf: PickedDocument | null | undefined;
      /** A picture that was taken while the app had been killed. */
      pending: Picked | undefined;
    };
  }
}

const simulated = () => getSimulatedAnswers("pickers", { picture: undefined, pdf: undefined, pending: undefined });

const pictures = (): string => `${folders().temporary}/pictures`;

const chooseFile = (accept: string): Promise<File | undefined> =>
  new Promise((resolve) => {
    const input = document.createElement("input");
    Object.assign(input, { type: "file", accept });
    input.addEventListener("change", () => resolve(input.files?.[0]));
    input.addEventListener("cancel", () => resolve(undefined));
    input.click();
  });

const bytesOf = async (file: Blob): Promise<string> => toBase64(new Uint8Array(await file.arrayBuffer()));

async function shrink(file: File, type: string, options: PictureOptions): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const canvas = document.createElement("canvas");
  const { width, height } = scaleToFit(picture, options);
  Object.assign(canvas, { width, height });
  canvas.getContext("2d")?.drawImage(picture, 0, 0, width, height);
  const result = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.8));
  if (!result) throw new Error("The picture can't be read");
  return result;
}

async function savePicture(file: File, options: PictureOptions): Promise<PickedPicture> {
  const isPng = file.type === "image/png";
  const copy = await shrink(file, isPng ? "image/png" : "image/jpeg", options);
  const base64 = await bytesOf(copy);
  const extension = isPng ? "png" : "jpg";
  const uri = `${options.folder ?? pictures()}/${uuid()}.${extension}`;
  await writeBase64(uri, base64);
  const fileName = pictureName(file.name, extension);
  return { uri, fileName, size: copy.size, base64: options.base64 ? base64 : undefined };
}

async function pick(name: string, options: PictureOptions): Promise<Picked> {
  try {
    recordCall("pickers", name, options);
    const result = simulated().picture;
    if (result) return result;
    const file = await chooseFile("image/*");
    return file ? { assets: [await savePicture(file, options)] } : { didCancel: true };
  } catch (error) {
    return { errorMessage: error instanceof Error ? error.message : String(error) };
  }
}

export const choosePicture = (options: PictureOptions): Promise<Picked> => pick("choosePicture", options);

export async function recoverPicture(options: PictureOptions): Promise<Picked> {
  recordCall("pickers", "recoverPicture", options);
  return simulated().pending ?? { didCancel: true };
}

export async function takePicture(options: PictureOptions): Promise<Picked> {
  const status = await requestPermission("camera").catch(() => "unavailable");
  if (status !== "granted") return { errorMessage: CAMERA_REFUSED };
  return pick("takePicture", options);
}

async function pickPdf(): Promise<PickedDocument> {
  recordCall("pickers", "choosePdf");
  const result = simulated().pdf;
  if (result) return result;
  const file = result === undefined ? await chooseFile("application/pdf") : undefined;
  if (!file) throw new Error("User cancelled document picker");
  const uri = `${folders().cache}/documents/${uuid()}.pdf`;
  await writeBase64(uri, await bytesOf(file));
  return { name: file.name, uri, size: file.size };
}

export const choosePdf = (): Promise<PickedDocument> => markHandled(pickPdf());

async function removeAll(): Promise<void> {
  recordCall("pickers", "removePickedPictures");
  await removeFolder(pictures());
}

export const removePickedPictures = (): Promise<void> => markHandled(removeAll());
