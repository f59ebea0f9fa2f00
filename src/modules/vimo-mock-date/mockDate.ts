// The state with the values that the back end simulates for testers.
import { createAction, createReducer } from "@reduxjs/toolkit";
import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { MockDateState, MockEntry } from "./definition";

const type = (name: string) => `app/vimo-mock-date/actions/mockDateActions/${name}`;

export const fetchMockDateStart = createAction<{ componentId: string }>(type("FETCH_MOCK_DATE_START"));
export const fetchMockDateSuccess = createAction<readonly MockEntry[] | null>(type("FETCH_MOCK_DATE_SUCCESS"));
export const fetchMockDateFailure = createAction<{ error: object }>(type("FETCH_MOCK_DATE_FAILURE"));

const MockDateInitialState: MockDateState = { mockDate: [], isLoading: false };

export const mockDateReducer = createReducer(MockDateInitialState, (builder) => {
  builder
    .addCase(fetchMockDateStart, () => ({ mockDate: [], isLoading: true }))
    .addCase(fetchMockDateSuccess, (_state, { payload }) => ({ mockDate: payload, isLoading: false }))
    .addCase(fetchMockDateFailure, (_state, { payload }) => ({ mockDate: [], error: payload.error, isLoading: false }));
});

const slice = (state: RootState) => state["vimo-mock-date"]?.mockDate;
export const getMockDate = (state: RootState) => slice(state)?.mockDate ?? emptyList;
export const getMockDateError = (state: RootState) => slice(state)?.error;
export const getMockDateLoading = (state: RootState) => slice(state)?.isLoading ?? false;
export const getMockDateApiUrl = (state: RootState) => state["vimo-mock-date"]?.config?.mockDateApiUrl;
