import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import * as actions from "./actions";
import { configReducer, definition, getHealsTokenApiUrl, psReducer } from "./definition";
import { deeplinkSaga } from "./saga";
import { healsWebView } from "./screen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const handlers = {
  heals: actions.deepLinkToHealsEntry,
  myprivilege: actions.deepLinkToPrivilege,
  fad: actions.deepLinkToFindADoctorEntry,
  appointment: actions.ignoreOldLink,
  queue: actions.ignoreOldLink,
  ePrescriptionSubmission: actions.ignoreOldLink,
  ePrescriptionSubmissionHistory: actions.ignoreOldLink,
  drLiveFaq: actions.ignoreOldLink,
  disclaimer: actions.ignoreOldLink,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "ps", psReducer);
  sagaRegistry.register(moduleName, "deeplinkSaga", deeplinkSaga);
  screenRegistry.register(withTimeout(healsWebView));
  actionRegistry.registerForOthers({ getHealsTokenApiUrl });
  for (const [path, handler] of Object.entries(handlers)) {
    deepLinkActionRegistry.register(null, `${moduleName}/${path}`, handler);
  }
}
