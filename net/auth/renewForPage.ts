import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { stillHere } from "../stillPresent";
import { getIsLogin } from "./authSelectors";
import { renewIfDue } from "./refreshToken";

/**
 * Before the customer's token is written into an address or its headers: a page can't renew it. Rejects when there's none
 * that holds, and none can be had. Before the sign-in and while the app is locked addresses do without.
 */
export async function renewForPage(): Promise<void> {
  const state = store.getState();
  if (getIsLogin(state) && getIsUnlocked(state)) await stillHere(renewIfDue());
}
