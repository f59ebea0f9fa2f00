import { trackContactUs } from "@/src/modules/google-analytics/actions/analyticsEvents";

/** The customer is about to call or write to the insurer. */
export const sendGaEventSupportContact = (contactMethod: "phone" | "email"): void => trackContactUs(contactMethod);
