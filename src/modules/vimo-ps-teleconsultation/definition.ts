import { createReducer } from "@reduxjs/toolkit";
import { defineFeature } from "@/framework/defineFeature";
import { emptyRecord } from "@/framework/empty";
import type { FeatureConfig, RootState } from "@/framework/state";
import { selectPolicy } from "./actions";

interface TeleconsultationConfig extends FeatureConfig {
  healsEntry?: { tokenApiUrl?: string; homeUrl?: string; entryApiKey?: string };
}

/** The policy from whose page the customer has opened the service. */
export interface SelectedPolicy {
  policyNumber?: string;
  certificateNumber?: string;
  dependentNo?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-ps-teleconsultation"?: { config?: TeleconsultationConfig; ps?: SelectedPolicy };
  }
  interface NamedOperations {
    getHealsTokenApiUrl(state: RootState): string | undefined;
  }
}

export const { definition, appendServerConfig, configReducer } =
  defineFeature<TeleconsultationConfig>("vimo-ps-teleconsultation");

const initial: SelectedPolicy = { policyNumber: "", certificateNumber: "", dependentNo: "" };

export const psReducer = createReducer(initial, (builder) => {
  builder.addCase(selectPolicy, (_state, { payload }) => payload);
});

export const getHealsEntry = (state: RootState) => state["vimo-ps-teleconsultation"]?.config?.healsEntry ?? emptyRecord;
export const getHealsTokenApiUrl = (state: RootState) => getHealsEntry(state).tokenApiUrl;
export const getSelectedPolicy = (state: RootState): SelectedPolicy =>
  state["vimo-ps-teleconsultation"]?.ps ?? emptyRecord;
