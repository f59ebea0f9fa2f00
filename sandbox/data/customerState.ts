// The content of the customer-state store when a browser opens the app for the first time.
import { type Customer, chanTaiMan, customers, wongKaYan } from "./customers";
import { acceptedTerms, TERMS_CHANNEL, TERMS_KEY } from "./terms";
import { CONSENT_KEY, storedConsents } from "./trackerConsents";
import { SEEN_WEBINAR } from "./webinars";

export const STATE_CHANNEL = "vimo";
export const READ_STATE_KEY = "readState";
export const WEBINAR_DOTS_KEY = "redDotState";

interface StateEntry {
  jovId: string;
  channel: string;
  key: string;
  value: string;
}

/** Ids of the privileges tab's red dot and of its overlay. Customers with `hasAllPopUps` haven't seen these yet. */
const PRIVILEGES = ["vimo-my-privileges", "vimo-my-privileges-overlay-revamp"];

function idsSeen(customer: Customer): readonly string[] {
  if (customer === wongKaYan) return [];
  // This customer has already seen the app's introduction and the step bonus. Everything else counts as new.
  if (customer === chanTaiMan) return ["vimo-intro", CONSENT_KEY];
  return ["vimo-intro", ...(customer.hasAllPopUps ? [] : PRIVILEGES), ...customer.features];
}

function createReadState(customer: Customer): string | undefined {
  const features = idsSeen(customer).map((id) => ({ id, clickCount: 1 }));
  return features.length > 0 ? encodeURI(JSON.stringify({ features })) : undefined;
}

const seenWebinars = JSON.stringify({ features: [{ featureId: `webinar:${SEEN_WEBINAR}`, clickCount: 1 }] });

export const storedStates: readonly StateEntry[] = customers.flatMap((customer) => {
  const { jovId, hasAcceptedTerms } = customer;
  const seen = createReadState(customer);
  const consents = storedConsents(customer);
  return [
    ...(hasAcceptedTerms ? [{ jovId, channel: TERMS_CHANNEL, key: TERMS_KEY, value: acceptedTerms }] : []),
    ...(consents ? [{ jovId, channel: STATE_CHANNEL, key: CONSENT_KEY, value: consents }] : []),
    ...(seen ? [{ jovId, channel: STATE_CHANNEL, key: READ_STATE_KEY, value: seen }] : []),
    ...(customer === chanTaiMan
      ? [{ jovId, channel: STATE_CHANNEL, key: WEBINAR_DOTS_KEY, value: encodeURI(seenWebinars) }]
      : []),
  ];
});
