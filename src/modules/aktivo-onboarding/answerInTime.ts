import { withTimeout } from "es-toolkit/promise/withTimeout";
import { store } from "@/framework/store/storeIndex";
import * as tracker from "@/platform/tracker";
import { getAktivoUserId, getPersistAktivoUserId } from "./selectors";

const LONGEST_WAIT = 10_000;

/** For what the tracker asks its platform, which may never answer. */
export const answerInTime = <T>(ask: () => Promise<T>): Promise<T> => withTimeout(ask, LONGEST_WAIT);

/**
 * For what belongs to the customer's account: his steps and his watches. The tracker keeps the login of an earlier
 * customer when his sign-out didn't reach it.
 */
export async function inOwnAccount<T>(ask: () => Promise<T>): Promise<T> {
  const state = store.getState();
  const customer = getAktivoUserId(state) || getPersistAktivoUserId(state);
  const { userId } = await tracker.getUserAuthInfo();
  if (!customer || userId !== customer) throw new Error("The tracker is signed in as somebody else");
  return ask();
}
