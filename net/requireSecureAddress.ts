import { isSecureAddress } from "./isTrustedAddress";

/** Returns the address. Throws if others could read what is sent there. */
export function requireSecureAddress(address = ""): string {
  if (isSecureAddress(address)) return address;
  throw new Error(`Not a secure address for tokens: ${address.split("?")[0]}`);
}
