// Decides when a customer can accept a disclaimer, and when that is saved.
import type { ShownButton, TransitionModalProps } from "./disclaimerProps";

interface Consent {
  /** True if the customer has accepted the disclaimer before. They needn't agree to its terms again. */
  isAccepted: boolean;
  /** The `tncId` of each term that the customer has agreed to. */
  agreed: ReadonlySet<string>;
}

type Terms = Pick<TransitionModalProps, "showOnce" | "tncToggles" | "tncCheckboxes">;

const termsOf = ({ tncToggles, tncCheckboxes }: Terms) => [...tncToggles, ...tncCheckboxes];

/** Returns true if the customer can press the button. Only the button that accepts has to wait for the terms. */
export const canPress = (button: ShownButton, terms: Terms, { isAccepted, agreed }: Consent): boolean =>
  !button.saveTncDisclaimerState || isAccepted || termsOf(terms).every(({ tncId }) => agreed.has(tncId));

/** Returns true if the press has to be saved as consent. Without terms, that's only necessary if `showOnce` is set. */
export const mustSaveConsent = (button: ShownButton, terms: Terms, consent: Consent): boolean =>
  Boolean(button.saveTncDisclaimerState) &&
  !consent.isAccepted &&
  (terms.showOnce || termsOf(terms).length > 0) &&
  canPress(button, terms, consent);
