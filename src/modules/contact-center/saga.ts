import { call, put, select, takeLatest } from "typed-redux-saga";
import { plainFailure } from "@/net/plainFailure";
import { canOpenUrl } from "@/platform/links";
import { openSecretLink } from "@/src/modules/vimo-deeplink-mapping/openSecretLink";
import { whilePresent } from "@/src/utils/guarded";
import { deepLinkToContactCenter, deepLinkToContactCenterFailure, deepLinkToContactCenterSuccess } from "./actions";
import { getContactCenterDeepLinkUrl } from "./selectors";

function* deepLinkToContactCenterSaga() {
  try {
    const link = yield* select(getContactCenterDeepLinkUrl);
    // Its query holds the token, and failures are logged.
    if (!(yield* call(canOpenUrl, link))) throw new Error(`Support button Can't handle url: ${link.split("?")[0]}`);
    yield* call(openSecretLink, link);
    yield* put(deepLinkToContactCenterSuccess());
  } catch (error) {
    yield* put(deepLinkToContactCenterFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  yield* takeLatest(deepLinkToContactCenter, whilePresent(deepLinkToContactCenterSaga));
}
