// The customer's consents, which the step bonus and the tracker share.
import type { SerializedError } from "@/net/serializeError";

/** The consents for one policy. Each plan has its own terms. */
export interface PolicyConsent {
  policyNumber?: string;
  entityCode?: string;
  planCode?: string;
  version?: string;
  lastUpdateTime?: string;
  isAcceptedJovGoalTnc?: boolean;
  acceptedJovGoalTncTime?: string;
  isAcceptedCorvelTnc?: boolean;
  acceptedCorvelTncTime?: string;
  isAcceptedTivaraTnc?: boolean;
}

/** All consents of the customer, as the server stores them. */
export interface ConsentDocument {
  version?: string;
  policies?: readonly PolicyConsent[];
  isAcceptedAktivoTnc?: boolean;
  acceptedAktivoTncTime?: string;
  lastUpdateTime?: string;
  isAcceptedDisclaimer?: boolean;
  isJoinedJovGoal?: boolean;
  /** Set if the last read has failed. The other fields are older then. */
  error?: SerializedError | Readonly<Record<string, never>>;
}
