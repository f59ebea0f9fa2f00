import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { getAktivoDeepLink } from "@/src/shared/tracker/configSelectors";
import { getIsAktivoAccount } from "@/src/shared/tracker/selectors";
import { fetchAktivoToken } from "./actions/tivaraAction";
import { configReducer, definition } from "./definition";
import { trackerSection, vhisTestSection } from "./lazyViews";
import { linkHandlers } from "./links";
import { aktivoReducer } from "./reducers/aktivoReducer";
import { aktivoSaga } from "./sagas/aktivoSaga";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { modalSaga } from "./sagas/modalSaga";
import * as screens from "./screens";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

declare module "@/framework/state" {
  interface NamedOperations {
    getAktivoDeepLink(state: RootState): string;
    getIsAktivoAccount(state: RootState): boolean;
    fetchAktivoToken: typeof fetchAktivoToken;
  }
}

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "aktivo", aktivoReducer);
  for (const screen of Object.values(screens)) screenRegistry.register(withTimeout(screen));
  settingComponentRegistry.register(moduleName, trackerSection, 100);
  settingComponentRegistry.register(moduleName, vhisTestSection, 110);
  for (const [path, handler] of Object.entries(linkHandlers)) {
    deepLinkActionRegistry.register(null, moduleName + path, handler);
  }
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "aktivo", aktivoSaga);
  sagaRegistry.register(moduleName, "modal", modalSaga);
  actionRegistry.registerForOthers({ getAktivoDeepLink, getIsAktivoAccount, fetchAktivoToken });
}
