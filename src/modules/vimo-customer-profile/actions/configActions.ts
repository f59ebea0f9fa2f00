import { createAction } from "@reduxjs/toolkit";

/** Asks the customer to sign in again if a page they just left has made that necessary. */
export const CHECK_FORCE_LOGOUT = "app/vimo-customer-profile/actions/configActions/CHECK_FORCE_LOGOUT";
export const checkForceLogout = createAction(CHECK_FORCE_LOGOUT);
