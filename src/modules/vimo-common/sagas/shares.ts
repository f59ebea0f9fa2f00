// Handles links that share a text. The customer chooses an app, or the link names it.
import { call, put, select } from "typed-redux-saga";
import { homePagePopUpRegistry } from "@/framework/registries";
import { stringFormatter } from "@/net/stringFormatter";
import { isWebUrl } from "@/net/webAddress";
import { share, shareTo } from "@/platform/dialogs/share";
import { openConfiguredLink } from "@/src/utils/openConfiguredLink";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { deepLinkToShareFailure, deepLinkToShareSuccess, type LinkRequest } from "../actions/deepLinkActions";
import { getTemplateId } from "../selectors";

/**
 * Shares something, and dispatches the result. If a pop-up has opened the link, its turn ends after that, and the next
 * pop-up can open.
 */
function* runShare(sharing: () => Promise<void>, journeyName: string | undefined) {
  try {
    yield* call(sharing);
    yield* put(deepLinkToShareSuccess());
  } catch {
    yield* put(deepLinkToShareFailure());
  }
  if (journeyName) homePagePopUpRegistry.setJourneyEnded(journeyName);
}

export function* shareMessage({ payload }: LinkRequest) {
  const keys = ["title", "message", "url", "disableCopy", "passProps", "journeyName"] as const;
  const { title, message = "", url, disableCopy, passProps, journeyName } = readLinkTexts(payload.url, keys);
  const hideCopy = disableCopy === "true";
  yield* runShare(async () => {
    const content = passProps ? stringFormatter(message, JSON.parse(passProps)) : message;
    await share({ title, message: content, url, hideCopy });
  }, journeyName);
}

/**
 * Only shares texts and web addresses. Anybody may have written the link, and the phone would attach the app's own
 * files, too.
 */
export function* shareSingleMessage({ payload }: LinkRequest) {
  const {
    journeyName,
    url = "",
    ...texts
  } = readLinkTexts(payload.url, ["social", "title", "message", "url", "journeyName"]);
  yield* runShare(() => shareTo(isWebUrl(url) ? { ...texts, url } : texts), journeyName);
}

export function* shareTemplate({ payload }: LinkRequest) {
  const {
    templateId = "",
    passProps = "",
    journeyName,
  } = readLinkTexts(payload.url, ["templateId", "passProps", "journeyName"]);
  const template = yield* select(getTemplateId, templateId);
  if (!template) return;
  const query = { ...template.query, passProps, ...(journeyName && { journeyName }) };
  yield* openConfiguredLink({ ...template, query }, payload);
}
