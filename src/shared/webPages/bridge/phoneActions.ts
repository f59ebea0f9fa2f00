// What pages may do with the phone: show files, read the position, copy a text.
import { copyText } from "@/platform/device/clipboard";
import { position } from "@/platform/device/position";
import { markHandled } from "@/platform/markHandled";
import { openDocument } from "@/platform/media/documentViewer";
import { getFileExt, openTemporaryFile, writeToCache } from "./files";
import { type PageAction, type PageActions, type PageRequest, text, withPayload } from "./pageRequest";

async function openContent({ payload, bridge }: PageRequest): Promise<void> {
  const ext = text(payload.ext);
  await openTemporaryFile(writeToCache(text(payload.base64), ext), text(payload.navTitle));
  bridge.trackLocalFileViewer(`FileViewer/${ext}`);
}

/** Files that the customer picked for a page have names that nobody can guess. */
const PICKED = /\/(pictures|documents)\/[\da-f-]{36}\.[a-z]+$/i;

/** The customer's other documents lie beside them, and any page can ask, also over the locked app. */
const openFile: PageAction = ({ payload, bridge }) => {
  if (!PICKED.test(text(payload.uri))) return;
  const title = text(payload.fileName);
  bridge.trackLocalFileViewer(`FileViewer/${getFileExt(title) ?? ""}`);
  openDocument(text(payload.uri), { title });
};

async function getGeolocationFunc(): Promise<{ lat: number; lng: number }> {
  const { latitude, longitude } = await position();
  return { lat: latitude, lng: longitude };
}

/** The phone has allowed it to the app, not to other people's pages, and may ask only who sees what it's for. */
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
