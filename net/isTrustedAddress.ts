// Decides which addresses may receive tokens and the customer's data. Rejects an address if there's any doubt: data
// that has been sent to the wrong host can't be taken back.
import { store } from "@/framework/store/storeIndex";
import { buildSetting } from "@/platform/device/buildSettings";
import { getTrustedHosts } from "./trustedHosts";

// Phones read some unusual addresses (with backslashes, blanks or user names) differently from the standard `URL`, and
// may load another host. So only addresses with a plainly written host are accepted.
const PLAIN_ADDRESS = /^https?:\/\/([a-z0-9.-]+)(:\d+)?([/?#]|$)/i;

const isLocalBuild = () => buildSetting("APP_VERSION_ENV") === "LOCAL";

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/**
 * Returns true for the host of the test back end, in local builds only. A phone in the same network reaches it at the
 * computer's address.
 */
export const isSandbox = (host: string): boolean =>
  isLocalBuild() && (host === "localhost" || host === parse(buildSetting("STAND_IN_URL"))?.hostname);

function secureHost(address: string): string | undefined {
  const host = PLAIN_ADDRESS.exec(address)?.[1]?.toLowerCase();
  const url = host && parse(address);
  if (!url || url.hostname !== host) return undefined;
  return url.protocol === "https:" || isSandbox(host) ? host : undefined;
}

/** Returns true if nobody else can read what is sent there. Doesn't check who owns the host. */
export const isSecureAddress = (address: string): boolean => secureHost(address) !== undefined;

interface Rule {
  /** Excludes subdomains of the listed hosts. */
  exact?: boolean;
}

export function isTrustedAddress(
  address: string,
  hosts: readonly string[] = getTrustedHosts(store.getState()),
  { exact = false }: Rule = {},
): boolean {
  const host = secureHost(address);
  if (!host) return false;
  if (isSandbox(host)) return true;
  return hosts.some((entry) => {
    const trusted = entry.trim().toLowerCase();
    return trusted !== "" && (host === trusted || (!exact && host.endsWith(`.${trusted}`)));
  });
}
