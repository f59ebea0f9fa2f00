// What nearly every feature needs alike: its name, the action that brings its settings from the server
// and the reducer that keeps them.
import { SIGN_OUT } from "./actionTypes";
import type { Action, FeatureConfig } from "./state";

interface FeatureDefinition {
  readonly moduleName: string;
  extends(fields: object): void;
}

interface Options<Config> {
  /** The settings before the server has sent any. */
  initial?: Config;
  /** What the server sent holds for everybody, and a sign-out doesn't forget it. */
  outlivesCustomer?: boolean;
}

/** A feature's definition: its name and constants. `extends` adds fields and never renames the feature. */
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

  /** Settings add up: a key stays until a later configuration brings it again. */
  function configReducer(state: Config = initial, action: Action): Config {
    if (action.type === APPEND_SERVER_CONFIG) return { ...state, ...(action.payload as Partial<Config>) };
    if (action.type === SIGN_OUT && !options.outlivesCustomer) return initial;
    return state;
  }

  return { definition: new AppConfigs(moduleName), APPEND_SERVER_CONFIG, appendServerConfig, configReducer };
}
