import { createAction } from "@reduxjs/toolkit";

/** Which pop-up the home screen draws now, by its journey's name. "" for none. */
export const SET_ACTIVE_OVERYLAY_NAME = "app/vimo-home-revamp/actions/bannerActions/SET_ACTIVE_OVERYLAY_NAME";
export const setActiveOverlayName = createAction<string>(SET_ACTIVE_OVERYLAY_NAME);
