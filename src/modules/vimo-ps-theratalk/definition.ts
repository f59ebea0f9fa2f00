import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { partnerModule } from "@/src/shared/partners/partnerModule";
import type { PartnerServiceConfig } from "@/src/shared/partners/types";

interface TheraTalkConfig extends PartnerServiceConfig {
  /** Only these hosts may receive the customer's token. */
  trustedHosts?: readonly string[];
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-ps-theratalk"?: { config?: TheraTalkConfig };
  }
}

/** No details page: the partner's page is in "My Privileges". */
export const theraTalk = partnerModule<TheraTalkConfig>("vimo-ps-theratalk", { hasDetails: false });

export const getTrustedHosts = (state: RootState): readonly string[] =>
  state["vimo-ps-theratalk"]?.config?.trustedHosts ?? emptyList;
