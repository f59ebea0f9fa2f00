import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { partnerModule } from "@/src/shared/partners/partnerModule";
import type { AlertTexts } from "@/src/shared/partners/showPartnerError";
import type { PartnerServiceConfig } from "@/src/shared/partners/types";

interface CdpConfig extends PartnerServiceConfig {
  errorMessage?: { tokenFailure?: AlertTexts };
  /** Only these hosts may receive the customer's token. */
  trustedHosts?: readonly string[];
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-ps-cdp"?: { config?: CdpConfig };
  }
}

/** No details page: the partner's page is in "My Privileges". */
export const cdp = partnerModule<CdpConfig>("vimo-ps-cdp", { hasDetails: false });

export const getTrustedHosts = (state: RootState): readonly string[] =>
  state["vimo-ps-cdp"]?.config?.trustedHosts ?? emptyList;
export const getRedirectErrorMessage = (state: RootState): AlertTexts | undefined =>
  state["vimo-ps-cdp"]?.config?.errorMessage?.tokenFailure;
