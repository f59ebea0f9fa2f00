import { put, takeLatest } from "typed-redux-saga";
import { linkQuery } from "@/src/utils/linkQuery";
import * as actions from "../actions/deepLinkActions";

function* evaluateLinkedIntercept({ payload }: ReturnType<typeof actions.deeplinkToQualtricsIntercept>) {
  const interceptName = linkQuery(payload.url)("interceptName");
  if (!interceptName) {
    yield* put(actions.deeplinkQualtricsInterceptFailure());
    return;
  }
  yield* put(actions.evaluateIntercept({ interceptName }));
  yield* put(actions.deeplinkQualtricsInterceptSuccess());
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.deeplinkToQualtricsIntercept, evaluateLinkedIntercept);
}
