// Where secrets may go. What reaches a wrong host can't be called back, so every doubt counts against an address.
import { store } from "@/framework/store/storeIndex";
import { buildSetting } from "@/platform/device/buildSettings";
import { getTrustedHosts } from "./trustedHosts";

// Phones don't read every odd address (backslashes, blanks, user names) as the standard URL does, and may load
// another host than the one it gives. So the host has to stand there in plain letters.
const PLAIN_ADDRESS = /^https?:\/\/([a-z0-9.-]+)(:\d+)?([/?#]|$)/i;

const isLocalBuild = () => buildSetting("APP_VERSION_ENV") === "LOCAL";

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** The back end that comes with the app, also where another device in the same network has reached it. */
export const isSandbox = (host: string): boolean =>
  isLocalBuild() && (host === "localhost" || host === parse(buildSetting("STAND_IN_URL"))?.hostname);

function secureHost(address: string): string | undefined {
  const host = PLAIN_ADDRESS.exec(address)?.[1]?.toLowerCase();
  const url = host && parse(address);
  if (!url || url.hostname !== host) return undefined;
  return url.protocol === "https:" || isSandbox(host) ? host : undefined;
}

/** Whether nobody on the way can read what is sent. The host itself may be anybody's. */
export const isSecureAddress = (address: string): boolean => secureHost(address) !== undefined;

interface Rule {
  /** Hosts below a listed one don't count. */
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
