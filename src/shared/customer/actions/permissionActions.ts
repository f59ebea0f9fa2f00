// Actions for the customer's permissions on the My Profile tab, and for a new sign-in.
import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { Permissions } from "../profileTypes";

const type = (name: string) => `app/vimo-customer-profile/actions/configActions/${name}`;

export const fetchPermissions = createAction(type("FETCH_PERMISSIONS"));

export const setIsLoading = createAction(type("FETCH_PERMISSIONS_LOADING"));

/** `data` is the service's response, unchanged. */
export const fetchPermissionsSuccess = createAction<Permissions & { data: object }>(type("FETCH_PERMISSIONS_SUCCESS"));

export const fetchPermissionsFail = createAction<SerializedError>(type("FETCH_PERMISSIONS_FAIL"));

/** The request has ended, with or without success. */
export const fetchPermissionsEnded = createAction(type("CUSTOMER_PROFILE_INITED"));

/** Asks the customer to sign in again if a page they just left has made that necessary. */
export const checkForceLogout = createAction(type("CHECK_FORCE_LOGOUT"));
