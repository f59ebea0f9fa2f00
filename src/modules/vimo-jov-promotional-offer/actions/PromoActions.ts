import { createAction } from "@reduxjs/toolkit";

/** Fills the home screen's offers with samples, for testers. */
export const MOCK_PROMO_REQUEST = "app/vimo-jov-promotional-offer/actions/PromoActions/MOCK_PROMO_REQUEST";
export const mockPromoRequest = createAction(MOCK_PROMO_REQUEST);
