import { put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry } from "@/framework/registries";
import * as actions from "@/src/shared/links/actions/deepLinkActions";
import { whilePresent } from "@/src/utils/guarded";
import { openConfiguredLink } from "@/src/utils/openConfiguredLink";
import { getMappingDeeplink } from "../selectors";

function* deeplinkMapping({ payload }: ReturnType<typeof actions.deepLinkMapping>) {
  const { host, pathname, query } = deepLinkParse(payload.url);
  const target = yield* select(getMappingDeeplink, host + pathname);
  yield* openConfiguredLink(target, payload, query);
}

function* openSensitiveDeeplink({ payload }: ReturnType<typeof actions.openSensitiveDeeplink>) {
  const { componentId, url, origin } = payload;
  const { host, pathname } = deepLinkParse(url);
  const createHandlerAction = deepLinkActionRegistry.getActionByLink(host + pathname);
  if (createHandlerAction) yield* put(createHandlerAction(componentId, url, origin));
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.deepLinkMapping, whilePresent(deeplinkMapping));
  yield* takeLatest(actions.openSensitiveDeeplink, whilePresent(openSensitiveDeeplink));
}
