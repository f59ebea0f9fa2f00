// What the customer may see on the My Profile tab, and whether he has to sign in again.
import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { Permissions } from "../profileTypes";

const type = (name: string) => `app/vimo-customer-profile/actions/configActions/${name}`;

const FETCH_PERMISSIONS = type("FETCH_PERMISSIONS");
export const fetchPermissions = createAction(FETCH_PERMISSIONS);

const FETCH_PERMISSIONS_LOADING = type("FETCH_PERMISSIONS_LOADING");
export const setIsLoading = createAction(FETCH_PERMISSIONS_LOADING);

/** `data` is the reply as it came. */
const FETCH_PERMISSIONS_SUCCESS = type("FETCH_PERMISSIONS_SUCCESS");
export const fetchPermissionsSuccess = createAction<Permissions & { data: object }>(FETCH_PERMISSIONS_SUCCESS);

const FETCH_PERMISSIONS_FAIL = type("FETCH_PERMISSIONS_FAIL");
export const fetchPermissionsFail = createAction<PlainFailure>(FETCH_PERMISSIONS_FAIL);

/** The request has ended, well or not. */
const CUSTOMER_PROFILE_INITED = type("CUSTOMER_PROFILE_INITED");
export const customerProfileInited = createAction(CUSTOMER_PROFILE_INITED);

/** Asks the customer to sign in again if a page they just left has made that necessary. */
const CHECK_FORCE_LOGOUT = type("CHECK_FORCE_LOGOUT");
export const checkForceLogout = createAction(CHECK_FORCE_LOGOUT);
