import { trackContactUs } from "./analyticsEvents";

/** The customer is about to call or write to the insurer. */
export const sendGaEventSupportContact = (contactMethod: "phone" | "email"): void => trackContactUs(contactMethod);
