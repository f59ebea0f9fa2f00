// The home screen's pop-up journeys, as the pop-up registry knows them.

export const REQUEST_PERMISSIONS_MODAL_NAME = "vimo-home-revamp-request-permissions-modal";
