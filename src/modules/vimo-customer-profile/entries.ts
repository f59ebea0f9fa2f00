import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { ProfileFeatureEntry } from "@/src/shared/customer/profileTypes";

type Entries = readonly ProfileFeatureEntry[];

/** Entries without a number come last. */
const rankOf = ({ rank }: ProfileFeatureEntry): number => {
  const number = Number.parseInt(String(rank), 10);
  return Number.isNaN(number) ? Number.MAX_SAFE_INTEGER : number;
};

export const byRank = (entries: Entries): Entries => [...entries].sort((one, other) => rankOf(one) - rankOf(other));

/** Help and settings: nobody has to grant them, so they're there when no service answers. */
const ownPages = new Set(["system/supportscreen", "vimo-profile/profile"]);

export function isOwnPage({ deepLink }: ProfileFeatureEntry): boolean {
  const { host, pathname } = deepLinkParse(deepLinkFormat(deepLink));
  return ownPages.has(host + pathname.toLowerCase());
}
