import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import { definition } from "../definition";

/**
 * Opens the web page for claims on hospital stays. `vimo-deeplink-mapping` replaces this link with one that contains
 * the page's address.
 */
export const openInpatientClaim = (
  { policyNumber, certificateNumber, dependentNumber }: ClaimedPolicy,
  language: string,
): Promise<void> =>
  openUrl(
    deepLinkFormat(
      {
        host: definition.moduleName,
        pathname: "/inpatient-claim",
        query: { policyNumber, certificateNumber, dependentNo: dependentNumber },
      },
      language,
    ),
  );
