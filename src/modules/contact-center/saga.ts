import { call, put, select, takeLatest } from "typed-redux-saga";
import { plainFailure } from "@/net/plainFailure";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { whilePresent } from "@/src/utils/guarded";
import { deepLinkToContactCenter, deepLinkToContactCenterFailure, deepLinkToContactCenterSuccess } from "./actions";
import { getContactCenterDeepLinkUrl } from "./selectors";

function* deepLinkToContactCenterSaga() {
  try {
    const isOpened = yield* call(openTokenLink, getContactCenterDeepLinkUrl);
    if (!isOpened) {
      // Its query holds the token, and failures are logged.
      const [page] = (yield* select(getContactCenterDeepLinkUrl)).split("?");
      throw new Error(`Support button Can't handle url: ${page}`);
    }
    yield* put(deepLinkToContactCenterSuccess());
  } catch (error) {
    yield* put(deepLinkToContactCenterFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  yield* takeLatest(deepLinkToContactCenter, whilePresent(deepLinkToContactCenterSaga));
}
