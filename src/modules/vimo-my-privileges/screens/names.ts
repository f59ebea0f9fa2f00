// The names of the feature's screens.
export const MY_PRIVILEGES_HOME_SCREEN_NAME = "home";
export const DETAILS_SCREEN_NAME = "vimo-my-privileges-details-container";
export const POPUP_SCREEN_NAME = "vimo-my-privileges-disease-prevention-popup";
export const OFFER_SCREEN_NAME = "vimo-my-privileges-offer-details-container";
export const OFFER_WEB_VIEW_NAME = "myPrivilegesOfferDetailsWebView";
export const CONSULTANT_SCREEN_NAME = "vimo-my-privileges-meet-our-consultant-container";
export const MEET_OUR_CONSULTANT_SUCCESS_SCREEN_NAME = "vimo-my-privileges-meet-our-consultant-success-container";
export const LEAD_GENERATION_SCREEN_NAME = "vimo-my-privileges-lead-generation-container";
export const LEAD_GENERATION_SUCCESS_CONTAINER_SCREEN_NAME = "vimo-my-privileges-lead-generation-success-container";
