import { actionRegistry, reducerRegistry, sagaRegistry, screenRegistry, signOutRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { aktivoInvalidateUserComplete } from "./actions/aktivoActions";
import { fetchAktivoToken } from "./actions/tivaraAction";
import { getAktivoDeepLink } from "./configSelectors";
import { configReducer, definition } from "./definition";
import { aktivoReducer } from "./reducers/aktivoReducer";
import { aktivoSaga } from "./sagas/aktivoSaga";
import { trackerSettingsScreen } from "./screens";
import { getIsAktivoAccount } from "./selectors";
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
  screenRegistry.register(withTimeout(trackerSettingsScreen));
  sagaRegistry.register(moduleName, "aktivo", aktivoSaga);
  signOutRegistry.register(aktivoInvalidateUserComplete.type);
  actionRegistry.registerAll({ getAktivoDeepLink, getIsAktivoAccount, fetchAktivoToken });
}
