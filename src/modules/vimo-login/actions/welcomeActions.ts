import { createAction } from "@reduxjs/toolkit";

const WELCOME_SCREEN_LOADED = "WELCOME_SCREEN_LOADED";
export const welcomeScreenLoaded = createAction(WELCOME_SCREEN_LOADED);
