// Page requests that use the phone: open files, read the position, copy text.
import { copyText } from "@/platform/device/clipboard";
import { getPosition } from "@/platform/device/getPosition";
import { markHandled } from "@/platform/markHandled";
import { openDocument } from "@/platform/media/documentViewer";
import { getFileExt, openTemporaryFile, writeToCache } from "./files";
import { type PageAction, type PageActions, type PageRequest, text, withPayload } from "./pageRequest";

async function openContent({ payload, bridge }: PageRequest): Promise<void> {
  const ext = text(payload.ext);
  await openTemporaryFile(writeToCache(text(payload.base64), ext), text(payload.navTitle));
  bridge.trackLocalFileViewer(`FileViewer/${ext}`);
}

/** Matches files that the customer picked for a page. Their names can't be guessed. */
const PICKED = /\/(pictures|documents)\/[\da-f-]{36}\.[a-z]+$/i;

/**
 * Opens only picked files. The customer's other documents are beside them, and any page can send this request, even
 * over the locked app.
 */
const openFile: PageAction = ({ payload, bridge }) => {
  if (!PICKED.test(text(payload.uri))) return;
  const title = text(payload.fileName);
  bridge.trackLocalFileViewer(`FileViewer/${getFileExt(title) ?? ""}`);
  openDocument(text(payload.uri), { title });
};

async function getGeolocationFunc(): Promise<{ lat: number; lng: number }> {
  const { latitude, longitude } = await getPosition();
  return { lat: latitude, lng: longitude };
}

/**
 * Rejects unless the page is trusted and in view. The customer has given the permission to the app, not to other sites,
 * and must see what a permission prompt is for.
 */
const readPositionFor = async ({ isTrusted, isInView }: PageRequest) => {
  if (!isTrusted || !isInView) throw new Error("Not authorized to use location services");
  return getGeolocationFunc();
};

const tellPosition: PageAction = (request) => {
  const { reply } = request;
  readPositionFor(request).then(reply, (error: Error) => reply({ error: error.message, lat: null, lng: null }));
};

export const phoneActions: PageActions = {
  "@VIMO_JS/OPEN_FILE_BASE64": withPayload((request) => markHandled(openContent(request))),
  "@VIMO_JS/OPEN_FILE_URI": withPayload(openFile),
  "@VIMO_JS/SET_CLIPBOARD": withPayload(({ payload }) => {
    const copied = text(payload.text);
    if (copied) copyText(copied);
  }),
  "@VIMO_JS/GET_GEOLOCATION": tellPosition,
};
