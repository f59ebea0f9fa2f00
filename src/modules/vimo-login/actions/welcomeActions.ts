import { createAction } from "@reduxjs/toolkit";

/** The welcome screen has been opened. */
const WELCOME_SCREEN_LOADED = "WELCOME_SCREEN_LOADED";
export const welcomeScreenLoaded = createAction(WELCOME_SCREEN_LOADED);
