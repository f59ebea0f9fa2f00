// The system's smaller jobs. Nobody waits for them, and most fail without a word.

import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select } from "typed-redux-saga";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { runFeatureHooks } from "@/framework/loadModules";
import { whenFirstScreenShown } from "@/framework/navigation/whenFirstScreenShown";
import { getLanguage } from "@/framework/system/getLanguage";
import { fetchSupportInfoSuccess } from "@/framework/system/stateActions";
import { fetchPagoraAvatorsFailure, fetchPagoraAvatorsSuccess, setAvators } from "@/framework/system/systemActions";
import { getPostLoginConfig } from "@/framework/system/systemSelectors";
import type { Avators } from "@/framework/system/types";
import { advertisingId } from "@/platform/device/device";
import { openSettings } from "@/platform/links/links";
import { removePickedPictures } from "@/platform/media/pickers";
import * as plainStore from "@/platform/storage/plainStore";
import { getCustomerSupport } from "@/platform/vendors/content";
import { fetchPagoraAvators } from "../services/systemFetchService";

// ---- the chat's pictures ----

/** The picture of one entry, such as `{mobile: {src}}`. */
function pictureOf(entry: unknown, device: "mobile" | "desktop"): string | undefined {
  const variant = isPlainObject(entry) ? entry[device] : undefined;
  return isPlainObject(variant) && typeof variant.src === "string" ? variant.src : undefined;
}

function readAvators(body: unknown): Avators {
  if (!isPlainObject(body)) throw new Error("The reply holds no pictures");
  const bubble = pictureOf(body.chatbotIconBubble, "mobile");
  return {
    chatBotHomeIcon: pictureOf(body.chatbotIconHome, "mobile"),
    chatBotIcon: pictureOf(body.chatbotIconOther, "desktop"),
    discliamerIcon: pictureOf(body.vimoIconPartner, "mobile"),
    errorMessageIcon: bubble,
    chatBotHeaderIcon: bubble,
  };
}

export function* loadPagoraAvators() {
  const { avators, pagoraUrl } = (yield* select(getPostLoginConfig)).avators ?? {};
  if (avators || !pagoraUrl) {
    yield* put(setAvators(avators));
    return;
  }
  try {
    const reply = yield* call(fetchPagoraAvators, pagoraUrl);
    if (reply.status !== 200) throw reply;
    yield* put(fetchPagoraAvatorsSuccess(readAvators(yield* call(reply.json))));
  } catch {
    yield* put(fetchPagoraAvatorsFailure({}));
  }
}

// ---- support content ----

/** What the device has kept shows at once: who needs help may have no network, or a slow one. */
export function* fetchSupportInfo() {
  const lang = yield* select(getLanguage);
  const storageKey = `${lang}SupportInfo`;
  try {
    const stored = yield* call(plainStore.get, storageKey);
    if (stored) yield* put(fetchSupportInfoSuccess({ [lang]: JSON.parse(stored) }));
  } catch {
    // What can't be read is fetched anew.
  }
  try {
    const document = yield* call(getCustomerSupport({ slug: "prelogin-support", lang }).call);
    plainStore.set(storageKey, JSON.stringify(document));
    yield* put(fetchSupportInfoSuccess({ [lang]: document }));
  } catch {
    // What was kept stays.
  }
}

// ---- the phone ----

export function* postAdvertisingId() {
  const id = yield* call(() => advertisingId().catch(() => null));
  if (!id) return;
  yield* put({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "External data",
      eventAction: id,
      eventLabel: "Advertising ID",
    },
  });
}

/** Those that were picked for web pages: the pages have gone. */
export function* cleanImagePickerCache() {
  yield* call(() => removePickedPictures().catch(() => undefined));
}

export function* runLaunchHooks() {
  yield* call(whenFirstScreenShown);
  yield* call(() => runFeatureHooks("launched"));
}

export function* openDeviceSettings() {
  yield* call(openSettings);
}
