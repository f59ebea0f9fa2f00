import { call, put, select } from "typed-redux-saga";
import { serializeError } from "@/net/serializeError";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { latest } from "@/src/utils/guarded";
import { deepLinkToContactCenter, deepLinkToContactCenterFailure, deepLinkToContactCenterSuccess } from "./actions";
import { getContactCenterDeepLinkUrl } from "./selectors";

function* deepLinkToContactCenterSaga() {
  try {
    const isOpened = yield* call(openTokenLink, getContactCenterDeepLinkUrl);
    if (!isOpened) {
      // Leaves out the query: it contains the token, and errors are logged.
      const [page] = (yield* select(getContactCenterDeepLinkUrl)).split("?");
      throw new Error(`Support button Can't handle url: ${page}`);
    }
    yield* put(deepLinkToContactCenterSuccess());
  } catch (error) {
    yield* put(deepLinkToContactCenterFailure(serializeError(error)));
  }
}

export function* deepLinkSaga() {
  yield* latest(deepLinkToContactCenter, deepLinkToContactCenterSaga);
}
