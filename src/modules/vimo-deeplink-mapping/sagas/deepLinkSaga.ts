import { put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry } from "@/framework/registries";
import { warnDevelopers } from "@/framework/warnDevelopers";
import * as actions from "@/src/shared/links/actions/deepLinkActions";
import { latest } from "@/src/utils/guarded";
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
  const link = host + pathname;
  const createHandlerAction = deepLinkActionRegistry.getActionByLink(link);
  if (createHandlerAction) yield* put(createHandlerAction(componentId, url, origin));
  else warnDevelopers(`Nothing opens: no handler is registered for ${link}`);
}

export function* deepLinkSaga() {
  yield* latest(actions.deepLinkMapping, deeplinkMapping);
  yield* latest(actions.openSensitiveDeeplink, openSensitiveDeeplink);
}
