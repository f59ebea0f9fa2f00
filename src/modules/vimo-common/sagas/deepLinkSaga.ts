import { call, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { showCustomOverlay } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import { browserAddress, configuredOrigin } from "@/net/linkOrigins";
import { openRemotePdf } from "@/net/pdf";
import { openUrl } from "@/platform/links/links";
import { latest, whileOnPage } from "@/src/utils/guarded";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { showDocumentError } from "@/src/utils/showDocumentError";
import * as link from "../actions/deepLinkActions";
import { TEL_LIST_MODAL_ID, TNC_MODAL_ID } from "../definition";
import { getTelListModalProps, getTncModalProps } from "../disclaimerProps";
import { getDisclaimers } from "../selectors";
import { shareMessage, shareSingleMessage, shareTemplate } from "./shares";
import { showDisclaimer } from "./showDisclaimer";
import { showUrlChangeWebView } from "./showUrlChangeWebView";

const showOverlay = (id: string, getProps: typeof getTncModalProps | typeof getTelListModalProps) =>
  function* ({ payload: { url, origin } }: link.LinkRequest) {
    const { query } = deepLinkParse(url);
    const props = getProps(query, yield* select(getDisclaimers), yield* select(getLanguage));
    if (props) yield* call(showCustomOverlay, id, { ...props, origin: configuredOrigin(url, origin) });
  };

/** Numbers may look like "(852) 2519 0000". */
function* makeCall({ payload }: link.LinkRequest) {
  const { contactNumber } = readLinkTexts(payload.url, ["contactNumber"]);
  if (contactNumber) yield* call(openUrl, `tel:+${contactNumber.replace(/[ ()]/g, "").replace(/^\+/, "")}`);
}

function* openPdf({ payload }: link.LinkRequest) {
  const { pdfUrl, pdfTitle } = readLinkTexts(payload.url, ["pdfUrl", "pdfTitle"]);
  if (!pdfUrl) return;
  const elsewhere = browserAddress(pdfUrl, payload.origin);
  if (elsewhere) return yield* call(openUrl, elsewhere);
  yield* call(() => openRemotePdf({ pdfUrl, pdfTitle }).catch(showDocumentError));
}

export function* deepLinkSaga() {
  yield* takeLatest(link.deepLinkToVimoCommon, whileOnPage(showDisclaimer));
  yield* latest(link.deepLinkToTncModal, showOverlay(TNC_MODAL_ID, getTncModalProps));
  yield* latest(link.deepLinkToTelListModal, showOverlay(TEL_LIST_MODAL_ID, getTelListModalProps));
  yield* latest(link.deepLinkToMakeTelListCall, makeCall);
  yield* latest(link.deepLinkToOpenPdf, openPdf);
  yield* latest(link.deepLinkToUrlChangeWebView, showUrlChangeWebView);
  yield* latest(link.deepLinkToShare, shareMessage);
  yield* latest(link.deepLinkToShareSingle, shareSingleMessage);
  yield* latest(link.deepLinkToShareTemplate, shareTemplate);
}
