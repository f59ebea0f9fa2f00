import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { stillOnPage } from "../stillUnlocked";
import { getIsLogin, getToken } from "./authSelectors";
import { renewIfDue } from "./refreshToken";

/**
 * Before the customer's token is written into an address or its headers: a page can't renew it. Rejects when there's none
 * that holds, and none can be had. Before the sign-in and while the app is locked addresses do without.
 */
export async function renewTokenForPage(): Promise<void> {
  const state = store.getState();
  if (getIsLogin(state) && getIsUnlocked(state)) await stillOnPage(renewIfDue());
}

/** The customer's token for an address. Whoever holds a locked phone reads its pages, so they get none. */
export const getPageToken = (state: RootState): string => (getIsUnlocked(state) ? getToken(state) : "");
