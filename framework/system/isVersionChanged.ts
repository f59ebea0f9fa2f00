import { selectModuleConfigStatus, selectModuleConfigVersion } from "./systemSelectors";
import type { PreLoginConfig, UserConfig } from "./types";

const VALID = ["", "VALID", "VALID_IN_PERIOD"];

/** Returns true if a fetched configuration must replace the one in the state. */
export function isVersionChanged<Config extends PreLoginConfig | UserConfig>(
  current: Config,
  fetched: Config,
): boolean {
  const version = selectModuleConfigVersion(fetched);
  const isNew = version !== "" && version !== selectModuleConfigVersion(current);
  return isNew || !VALID.includes(selectModuleConfigStatus(fetched));
}
