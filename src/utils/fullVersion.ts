import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import { getBuildNumber, getVersion } from "@/framework/system/deviceInfoSelectors";

/** Returns the version and build that support asks for, such as "1.2.0-UAT (34)". */
export const getFullVersion = (state: RootState): string =>
  `${getVersion(state)}${globalAppConfigs().appVersionEnv} (${getBuildNumber(state)})`;
