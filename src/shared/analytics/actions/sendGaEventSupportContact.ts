import { trackContactUs } from "./analyticsEvents";

/** Reports that the customer is about to call or write to the insurer. */
export const sendGaEventSupportContact = (contactMethod: "phone" | "email"): void => trackContactUs(contactMethod);
