import { createLinkActions } from "@/src/utils/createLinkActions";

/** The short links of partner services. `success` follows even if there was nothing to open. */
export const serviceLink = createLinkActions("vimo-partners", "DEEPLINK_PARNTER_SERVICES");
export const deepLinkToParnterServices = serviceLink.request;
