import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import { getBuildNumber, getVersion } from "@/framework/system/deviceInfoSelectors";

/** Which app the customer has, as support needs to know it: "1.2.0-UAT (34)". */
export const getAppBuild = (state: RootState): string =>
  `${getVersion(state)}${globalAppConfigs().appVersionEnv} (${getBuildNumber(state)})`;
