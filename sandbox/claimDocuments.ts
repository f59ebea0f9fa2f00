// Remembers the claims to which customers have added a missing document, by the claims' ids.
import { type Browser, perBrowser } from "./browsers";

const received = perBrowser(() => new Set<string>());

export const markDocumentReceived = (browser: Browser, claimId: string): unknown => received(browser).add(claimId);
export const hasReceivedDocument = (browser: Browser, claimId: string): boolean => received(browser).has(claimId);
