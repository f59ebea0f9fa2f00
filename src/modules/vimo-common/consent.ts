// When a disclaimer counts as accepted, and what it takes.
import type { ShownButton, TransitionModalProps } from "./disclaimerProps";

interface Consent {
  /** The customer has accepted the disclaimer before. Then there is nothing left to agree to. */
  isAccepted: boolean;
  /** The terms that he has agreed to, by `tncId`. */
  agreed: ReadonlySet<string>;
}

type Terms = Pick<TransitionModalProps, "showOnce" | "tncToggles" | "tncCheckboxes">;

const termsOf = ({ tncToggles, tncCheckboxes }: Terms) => [...tncToggles, ...tncCheckboxes];

/** Whether he may press the button. Only the one that accepts has to wait for the terms. */
export const canPress = (button: ShownButton, terms: Terms, { isAccepted, agreed }: Consent): boolean =>
  !button.saveTncDisclaimerState || isAccepted || termsOf(terms).every(({ tncId }) => agreed.has(tncId));

/** Whether the press is to be remembered. A disclaimer without terms may show each time, and then nothing is. */
export const mustSave = (button: ShownButton, terms: Terms, consent: Consent): boolean =>
  Boolean(button.saveTncDisclaimerState) &&
  !consent.isAccepted &&
  (terms.showOnce || termsOf(terms).length > 0) &&
  canPress(button, terms, consent);
