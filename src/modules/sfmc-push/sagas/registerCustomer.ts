import { call, select } from "typed-redux-saga";
import { getGuid, getLoginId } from "@/net/auth/tokenClaims";
import { getCustomerInfo } from "@/src/shared/customer/selectors";
import { getSfmcLanguage } from "../selectors";
import { SFMC } from "../services/SFMC";

/** What the service knows of the customer, and chooses his messages by. Nobody waits for it. */
function* describe(jovId: string) {
  const loginId = yield* select(getLoginId);
  SFMC.setAttribute("MDMId", (yield* select(getCustomerInfo)).mdmId ?? "");
  SFMC.setAttribute("LoginId", loginId);
  SFMC.setAttribute("JOVId", jovId);
  SFMC.setAttribute("Language", yield* select(getSfmcLanguage));
  // The one that he hasn't signed in with could still be the last customer's.
  const isEmail = loginId.includes("@");
  SFMC.setAttribute("EmailAddress", isEmail ? loginId : "");
  SFMC.setAttribute("MobilePhone", isEmail ? "" : loginId);
}

/** Until then the service takes the phone for that of the customer before him. */
export function* registerCustomer() {
  const jovId = yield* select(getGuid);
  if (!jovId) return;
  yield* call(SFMC.setContactKey, jovId);
  yield* describe(jovId);
  yield* call(SFMC.setPush);
}
