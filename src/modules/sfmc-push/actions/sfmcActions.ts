import { createAction } from "@reduxjs/toolkit";

/** Asks the customer, in the system's own dialog, whether the app may notify him. */
export const REQUEST_NOTIFICATION_PERMISSION = "app/sfmc-push/actions/sfmcActions/REQUEST_NOTIFICATION_PERMISSION";
export const requestNotificationPermission = createAction(REQUEST_NOTIFICATION_PERMISSION);
