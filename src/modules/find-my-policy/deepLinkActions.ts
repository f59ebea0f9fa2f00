import { announcedLink } from "@/src/utils/announcedLink";

export const searchLink = announcedLink("find-my-policy", "DEEPLINK_FIND_MY_POLICY", { request: "" });
export const deepLinkToFindMyPolicy = searchLink.request;
