export const HOME_SCREEN_NAME = "home";
export const HOME_SCREEN_ID = "vimo-home-revamp/home";
