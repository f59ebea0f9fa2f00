import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { ProfileFeatureEntry } from "@/src/shared/customer/profileTypes";

type Entries = readonly ProfileFeatureEntry[];

/** Returns the rank as a number. Entries without one come last. */
const rankOf = ({ rank }: ProfileFeatureEntry): number => {
  const number = Number.parseInt(String(rank), 10);
  return Number.isNaN(number) ? Number.MAX_SAFE_INTEGER : number;
};

export const sortByRank = (entries: Entries): Entries => [...entries].sort((one, other) => rankOf(one) - rankOf(other));

/**
 * The links to the help and settings pages. They need no permission, so their buttons are shown even if the service
 * fails.
 */
const ownPages = new Set(["system/supportscreen", "vimo-profile/profile"]);

export function needsNoPermission({ deepLink }: ProfileFeatureEntry): boolean {
  const { host, pathname } = deepLinkParse(deepLinkFormat(deepLink));
  return ownPages.has(host + pathname.toLowerCase());
}
