import { put } from "typed-redux-saga";
import { t } from "@/framework/texts";
import { openSystemMessageOverlay } from "../actions/requests";

/** Where the customer can't be led. */
export function* showUnavailable() {
  const title = t("UI_DEEPLINK_NAVIGATION_ERROR_TITLE");
  const description = t("UI_DEEPLINK_NAVIGATION_ERROR_CONTENT");
  yield* put(openSystemMessageOverlay({ title, description }));
}
