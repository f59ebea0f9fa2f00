import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import { definition } from "../definition";

/** Claims for stays in hospital are made on a web page. Its address is configured for this link. */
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
