import { createAction } from "@reduxjs/toolkit";
import type { DeepLinkParts } from "@/framework/deepLinkParse";
import { withLink } from "@/framework/withLink";

const type = (name: string) => `app/vimo-modal/actions/deepLinkActions/${name}`;

const linkCreator = (name: string) => createAction(type(name), withLink);

/** Shows the overlay that the link describes. */
export const deepLinkToShowModal = linkCreator("DEEPLINK_SHOW_MODAL_REQUEST");
/** Shows a configured pop-up. Values from the link replace the placeholders in its texts. */
export const deepLinkToShowModalWithTemplate = linkCreator("DEEPLINK_SHOW_MODAL_BY_TEMPLATE");

/** The outcome of a request. The payload is the link's query. */
export const showModalSuccess = createAction<DeepLinkParts["query"]>(type("DEEPLINK_SHOW_MODAL_SUCCESS"));
export const showModalFailure = createAction<DeepLinkParts["query"]>(type("DEEPLINK_SHOW_MODAL_FAILURE"));
