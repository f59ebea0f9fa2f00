import { createLinkActions } from "@/src/utils/createLinkActions";

export const searchLink = createLinkActions("find-my-policy", "DEEPLINK_FIND_MY_POLICY", { request: "" });
export const deepLinkToFindMyPolicy = searchLink.request;
