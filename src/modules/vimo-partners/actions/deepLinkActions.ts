import { announcedLink } from "@/src/utils/announcedLink";

/** The short links of partner services. They succeed also when there was nothing to open. */
export const serviceLink = announcedLink("vimo-partners", "DEEPLINK_PARNTER_SERVICES");
export const deepLinkToParnterServices = serviceLink.request;
