import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links";
import { definition } from "../definition";
import type { ClaimedPolicy } from "./types";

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
