interface ScreenIds {
  homeScreenId: string;
  detailScreenId: string;
}

/** The customer's features are there, so their offers can be laid out on these screens. */
export const REGISTER_PRIVILEGES_VIEWS = "app/vimo-my-privileges/actions/myPrivilegesActions/REGISTER_PRIVILEGES_VIEWS";
export const registerPrivilegeViews = (screenIds: ScreenIds) => ({ type: REGISTER_PRIVILEGES_VIEWS, screenIds });
