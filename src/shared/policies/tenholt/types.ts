// The individual-health line's settings from the server and its part of the state.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig, LineFeature } from "../lineSelectors";
import type { RiderDetails } from "../types";

/** One of the line's services. Without a link it may be a page of its own. */
export interface TenholtFeature extends LineFeature {
  type?: string;
  url?: MultiLanguageText;
  isHideBottomTabs?: boolean;
}

export interface TenholtConfig extends LineConfig {
  features?: readonly TenholtFeature[];
  /** A policy's details, with places for its numbers. */
  apiUrl?: string;
  /** Members of a policy whom the app serves. Without them, it serves nobody. */
  eligibleDependentNumbers?: readonly string[];
  rider?: RiderDetails;
}

/** What tells one policy from another. */
export interface PolicyEntry {
  policyNumber?: string;
  memberNumber?: string;
  dependentNumber?: string;
}

/** What the insurer says of a policy. Nothing is known before the reply, and a reply may hold no more than its status. */
export interface PolicyDetail {
  status?: number;
  policyNumber?: string;
  memberNumber?: string;
  policyEffectiveDate?: string;
  policyExpirationDate?: string;
  partyRoleStartDate?: string;
  paymentMode?: { paymentMode: MultiLanguageText };
  customers?: readonly { englishName?: string }[];
  /** The ids of the services that come with it. */
  features?: readonly string[];
}

export interface TenholtPolicyState extends PolicyLineState {
  data: PolicyLineState["data"] & {
    /** Published as the line's policy data. So far there are none. */
    tenholt: object;
    detail: PolicyDetail;
    /** The policy that the details are for. */
    policy?: PolicyEntry;
  };
  /** The policies that a link without a number stands for. */
  selectedList: readonly PolicyEntry[] | null;
  isLoading: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-tenholt"?: { config?: TenholtConfig; policy?: Partial<TenholtPolicyState> };
  }
}
