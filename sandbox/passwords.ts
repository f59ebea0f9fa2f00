// What customers sign in with, once they have changed it.
import { type Browser, perBrowser } from "./browsers";
import type { Customer } from "./data/customers";

const changed = perBrowser(() => new Map<string, string>());

export const setPassword = (browser: Browser, { jovId }: Customer, password: string): unknown =>
  changed(browser).set(jovId, password);

/** The first one stays good: phones share a record, and nobody should lock the others out. */
export const isPasswordOf = (browser: Browser, { jovId, password }: Customer, entered: string | undefined): boolean =>
  entered !== undefined && [password, changed(browser).get(jovId)].includes(entered);
