import { isSecureAddress } from "./isTrustedAddress";

/** The address itself, or an error when somebody on the way could read what is sent there. */
export function secureAddress(address = ""): string {
  if (isSecureAddress(address)) return address;
  throw new Error(`Not a safe address for tokens: ${address.split("?")[0]}`);
}
