// The system's smaller jobs. Nothing waits for them, and most of their failures are ignored.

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

// ---- pictures of the chat ----

/** Returns the address of an entry's picture. An entry looks like `{mobile: {src}}`. */
function pictureOf(entry: unknown, device: "mobile" | "desktop"): string | undefined {
  const variant = isPlainObject(entry) ? entry[device] : undefined;
  return isPlainObject(variant) && typeof variant.src === "string" ? variant.src : undefined;
}

function readAvators(body: unknown): Avators {
  if (!isPlainObject(body)) throw new Error("The response has no pictures");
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

/**
 * Shows the stored content at once, and then the new one. A customer who needs help may have a slow network, or none.
 */
export function* fetchSupportInfo() {
  const lang = yield* select(getLanguage);
  const storageKey = `${lang}SupportInfo`;
  try {
    const stored = yield* call(plainStore.get, storageKey);
    if (stored) yield* put(fetchSupportInfoSuccess({ [lang]: JSON.parse(stored) }));
  } catch {
    // Stored content that can't be read is replaced below.
  }
  try {
    const document = yield* call(getCustomerSupport({ slug: "prelogin-support", lang }).call);
    plainStore.set(storageKey, JSON.stringify(document));
    yield* put(fetchSupportInfoSuccess({ [lang]: document }));
  } catch {
    // The stored content stays.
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

/** Deletes the pictures that were picked for web pages. Those pages have closed, or are about to close. */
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
