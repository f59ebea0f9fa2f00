import { createAction } from "@reduxjs/toolkit";
import type { PromoOffer } from "../types";

const type = (name: string) => `app/vimo-jov-promotional-offer/actions/PromoActions/${name}`;

/** Fills the home screen's offers with samples, for testers. */
const MOCK_PROMO_REQUEST = type("MOCK_PROMO_REQUEST");
export const mockPromoRequest = createAction(MOCK_PROMO_REQUEST);

const FETCH_PROMO_REQUEST = type("FETCH_PROMO_REQUEST");
export const fetchPromoRequest = createAction(FETCH_PROMO_REQUEST);
const FETCH_PROMO_STARTED = type("FETCH_PROMO_STARTED");
export const fetchPromoStarted = createAction(FETCH_PROMO_STARTED);
const FETCH_PROMO_SUCCESS = type("FETCH_PROMO_SUCCESS");
export const fetchPromoSuccess = createAction<{
  data?: readonly PromoOffer[];
  language?: string;
  profile?: string;
}>(FETCH_PROMO_SUCCESS);
const FETCH_PROMO_FAILURE = type("FETCH_PROMO_FAILURE");
export const fetchPromoFailure = createAction<object>(FETCH_PROMO_FAILURE);
const FETCH_PROMO_ENDED = type("FETCH_PROMO_ENDED");
export const fetchPromoEnded = createAction(FETCH_PROMO_ENDED);
