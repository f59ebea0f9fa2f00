// What the customer has agreed to, for the step bonus and for the tracker alike.
import type { SerializedError } from "@/net/serializeError";

/** What the customer has accepted for one policy. Each plan has terms of its own. */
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

/** The customer's consents, as the server keeps them. */
export interface ConsentDocument {
  version?: string;
  policies?: readonly PolicyConsent[];
  isAcceptedAktivoTnc?: boolean;
  acceptedAktivoTncTime?: string;
  lastUpdateTime?: string;
  isAcceptedDisclaimer?: boolean;
  isJoinedJovGoal?: boolean;
  /** The last read has failed. What stands beside it is older. */
  error?: SerializedError | Readonly<Record<string, never>>;
}
