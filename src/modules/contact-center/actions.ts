import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";

const type = (name: string) => `app/contact-center/actions/deepLinkActions/${name}`;

/** Opens the contact centre. The payload doesn't contain the link, since the configuration names the page. */
export const deepLinkToContactCenter = createAction(type("DEEPLINK_CONTACT_CENTER_REQUEST"), (componentId: string) => ({
  payload: { componentId },
}));

export const DEEPLINK_CONTACT_CENTER_SUCCESS = type("DEEPLINK_CONTACT_CENTER_SUCCESS");
export const deepLinkToContactCenterSuccess = createAction(DEEPLINK_CONTACT_CENTER_SUCCESS);
export const DEEPLINK_CONTACT_CENTER_FAILURE = type("DEEPLINK_CONTACT_CENTER_FAILURE");
export const deepLinkToContactCenterFailure = createAction<SerializedError>(DEEPLINK_CONTACT_CENTER_FAILURE);
