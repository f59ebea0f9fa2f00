// The names of the home screen's pop-up journeys in `homePagePopUpRegistry`. Each overlay has the name of its journey.

export const REQUEST_PERMISSIONS_MODAL_NAME = "vimo-home-revamp-request-permissions-modal";
export const TUTORIAL_OVERLAY_NAME = "vimo-home-revamp-tutorial-popup";
export const OVERLAY_BANNER_NAME = "vimo-home-revamp-overlay-banner";
