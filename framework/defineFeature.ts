// Creates what nearly every feature needs: its name, the action with its settings from the server, and the reducer that
// stores them.
import { SIGN_OUT } from "./actionTypes";
import type { Action, FeatureConfig } from "./state";

interface FeatureDefinition {
  readonly moduleName: string;
  extends(fields: object): void;
}

interface Options<Config> {
  /** The settings until the server has sent some. */
  initial?: Config;
  /** True if the settings are the same for every customer. A sign-out then keeps them. */
  outlivesCustomer?: boolean;
}

/** Holds a feature's name. `extends` adds fields, but never changes the name. */
export class AppConfigs implements FeatureDefinition {
  constructor(readonly moduleName: string) {}

  extends(fields: object): void {
    const { moduleName: _name, extends: _extends, ...own } = fields as Record<string, unknown>;
    Object.assign(this, own);
  }
}

export function defineFeature<Config extends object = FeatureConfig>(
  moduleName: string,
  options: Options<Config> = {},
) {
  const initial = options.initial ?? ({} as Config);
  const APPEND_SERVER_CONFIG = `app/${moduleName}/actions/configActions/APPEND_SERVER_CONFIG`;

  const appendServerConfig = (payload: Partial<Config>) => ({ type: APPEND_SERVER_CONFIG, payload });

  /**
   * Merges new settings into the old ones: a key keeps its value until a later configuration changes it. A sign-out
   * resets all settings, unless `outlivesCustomer` is true.
   */
  function configReducer(state: Config = initial, action: Action): Config {
    if (action.type === APPEND_SERVER_CONFIG) return { ...state, ...(action.payload as Partial<Config>) };
    if (action.type === SIGN_OUT && !options.outlivesCustomer) return initial;
    return state;
  }

  return { definition: new AppConfigs(moduleName), APPEND_SERVER_CONFIG, appendServerConfig, configReducer };
}
