// Remembers which health cards customers have opened, by policy and member, such as "EB012345-0001".
import { type Browser, perBrowser } from "./browsers";

const seen = perBrowser(() => new Set<string>());

export const markCardsSeen = (browser: Browser, member: string): unknown => seen(browser).add(member);
export const haveSeenCards = (browser: Browser, member: string): boolean => seen(browser).has(member);
