import { store } from "@/framework/store/storeIndex";
import { getClaim } from "../selectors";

/**
 * For what takes a while, such as a request or a photo: tells afterwards whether the claim that it was for is still the
 * one that the customer is making.
 */
export function watchClaim(): () => boolean {
  const { id } = getClaim(store.getState());
  return () => id !== undefined && getClaim(store.getState()).id === id;
}
