// Passwords that customers have changed.
import { type Browser, perBrowser } from "./browsers";
import type { Customer } from "./data/customers";

const changed = perBrowser(() => new Map<string, string>());

export const setPassword = (browser: Browser, { jovId }: Customer, password: string): unknown =>
  changed(browser).set(jovId, password);

/**
 * Accepts the original password, too. Phones share one back end, so a changed password could lock out other testers.
 */
export const isPasswordOf = (browser: Browser, { jovId, password }: Customer, entered: string | undefined): boolean =>
  entered !== undefined && [password, changed(browser).get(jovId)].includes(entered);
