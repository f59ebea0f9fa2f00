import { createAction } from "@reduxjs/toolkit";

interface ScreenIds {
  homeScreenId: string;
  detailScreenId: string;
}

/** The customer's features are there, so their offers can be laid out on these screens. */
export const REGISTER_PRIVILEGES_VIEWS = "app/vimo-my-privileges/actions/myPrivilegesActions/REGISTER_PRIVILEGES_VIEWS";
export const registerPrivilegeViews = (screenIds: ScreenIds) => ({ type: REGISTER_PRIVILEGES_VIEWS, screenIds });

/** Anything but "events" means the offers: links bring texts of all kinds. */
export const SET_TAB_STATE = "app/vimo-my-privileges/actions/myPrivilegesActions/SET_TAB_STATE";
export const setTabState = createAction<{ tabState: string } | undefined>(SET_TAB_STATE);
