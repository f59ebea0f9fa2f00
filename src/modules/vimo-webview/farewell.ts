import { clearCookies } from "@/platform/cookies";

/** Pages forget the customer. Nobody waits for it. */
export function clearWebStore(): void {
  clearCookies();
}
