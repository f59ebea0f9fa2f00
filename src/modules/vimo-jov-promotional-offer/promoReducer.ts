import { createReducer } from "@reduxjs/toolkit";
import dayjs from "dayjs";
import * as actions from "./actions/PromoActions";
import type { FetchedPromo } from "./types";

const PromoInitialState: { fetchPromo: FetchedPromo } = {
  fetchPromo: { error: {}, data: [], isLoading: false, lastFetchSuccessTime: null, lastFetchSuccessLanguage: null },
};

const isFilled = (payload: object | undefined): payload is object => Object.keys(payload ?? {}).length > 0;

export const promoReducer = createReducer(PromoInitialState, (builder) => {
  builder
    .addCase(actions.fetchPromoStarted, ({ fetchPromo }) => {
      Object.assign(fetchPromo, { error: {}, data: [], isLoading: true });
    })
    .addCase(actions.fetchPromoEnded, ({ fetchPromo }) => {
      fetchPromo.isLoading = false;
    })
    .addCase(actions.fetchPromoSuccess, ({ fetchPromo }, { payload }) => {
      if (!isFilled(payload)) return;
      const { data = [], language = null, profile = "" } = payload;
      const time = { lastFetchSuccessTime: dayjs().format(), lastFetchSuccessLanguage: language };
      Object.assign(fetchPromo, { error: {}, data, isLoading: false, profile, ...time });
    })
    .addCase(actions.fetchPromoFailure, ({ fetchPromo }, { payload }) => {
      if (isFilled(payload)) Object.assign(fetchPromo, { error: payload, isLoading: false });
    });
});
