import { createAction } from "@reduxjs/toolkit";
import type { PromoOffer } from "../types";

const type = (name: string) => `app/vimo-jov-promotional-offer/actions/PromoActions/${name}`;

/** For testers: replaces the insurer's offers with samples. */
export const mockPromoRequest = createAction(type("MOCK_PROMO_REQUEST"));

export const fetchPromoRequest = createAction(type("FETCH_PROMO_REQUEST"));
export const fetchPromoStarted = createAction(type("FETCH_PROMO_STARTED"));
const FETCH_PROMO_SUCCESS = type("FETCH_PROMO_SUCCESS");
export const fetchPromoSuccess = createAction<{
  data?: readonly PromoOffer[];
  language?: string;
  profile?: string;
}>(FETCH_PROMO_SUCCESS);
export const fetchPromoFailure = createAction<object>(type("FETCH_PROMO_FAILURE"));
export const fetchPromoEnded = createAction(type("FETCH_PROMO_ENDED"));
