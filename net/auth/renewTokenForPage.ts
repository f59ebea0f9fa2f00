import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { stillOnPage } from "../stillUnlocked";
import { getIsLogin, getToken } from "./authSelectors";
import { renewTokenIfDue } from "./refreshToken";

/**
 * Renews the customer's token, if it's due, before it's written into a page's address or headers: the page can't renew
 * it. Rejects if there's no valid token and the renewal fails, or if the customer leaves the page meanwhile. Does
 * nothing before the sign-in and while the app is locked, when pages get no token.
 */
export async function renewTokenForPage(): Promise<void> {
  const state = store.getState();
  if (getIsLogin(state) && getIsUnlocked(state)) await stillOnPage(renewTokenIfDue());
}

/** Returns the customer's token, or "" while the app is locked: somebody else may be holding the phone. */
export const getPageToken = (state: RootState): string => (getIsUnlocked(state) ? getToken(state) : "");
