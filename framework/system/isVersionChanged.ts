import { selectModuleConfigStatus, selectModuleConfigVersion } from "./systemSelectors";
import type { PreLoginConfig, UserConfig } from "./types";

const VALID = ["", "VALID", "VALID_IN_PERIOD"];

/** Whether the state has to take the fetched configuration. */
export function isVersionChanged<Config extends PreLoginConfig | UserConfig>(
  current: Config,
  fetched: Config,
): boolean {
  const version = selectModuleConfigVersion(fetched);
  const isNew = version !== "" && version !== selectModuleConfigVersion(current);
  return isNew || !VALID.includes(selectModuleConfigStatus(fetched));
}
