// The individual-health line's settings from the server and its part of the state.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig, LineFeature } from "../lineSelectors";
import type { RiderDetails } from "../types";

/** One of the line's services. If it has no link, it may have a page (`url`). */
export interface TenholtFeature extends LineFeature {
  type?: string;
  url?: MultiLanguageText;
  isHideBottomTabs?: boolean;
}

export interface TenholtConfig extends LineConfig {
  features?: readonly TenholtFeature[];
  /** The address for a policy's details, with placeholders for its numbers. */
  apiUrl?: string;
  /** Only policies with these dependent numbers are shown. Without this setting, there are none. */
  eligibleDependentNumbers?: readonly string[];
  rider?: RiderDetails;
}

/** The numbers that identify a policy. */
export interface PolicyEntry {
  policyNumber?: string;
  memberNumber?: string;
  dependentNumber?: string;
}

/** The insurer's details of a policy. Empty until the response arrives. A response may contain only its status. */
export interface PolicyDetail {
  status?: number;
  policyNumber?: string;
  memberNumber?: string;
  policyEffectiveDate?: string;
  policyExpirationDate?: string;
  partyRoleStartDate?: string;
  paymentMode?: { paymentMode: MultiLanguageText };
  customers?: readonly { englishName?: string }[];
  /** The ids of the policy's services. */
  features?: readonly string[];
}

export interface TenholtPolicyState extends PolicyLineState {
  data: PolicyLineState["data"] & {
    /** Returned by `getPolicyData`. Always empty so far. */
    tenholt: object;
    detail: PolicyDetail;
    /** The policy that the details are for. */
    policy?: PolicyEntry;
  };
  /** The policies that were selected by a link without a policy number. */
  selectedList: readonly PolicyEntry[] | null;
  isLoading: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-tenholt"?: { config?: TenholtConfig; policy?: Partial<TenholtPolicyState> };
  }
}
