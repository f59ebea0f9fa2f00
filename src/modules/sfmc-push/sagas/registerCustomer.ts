import { call, select } from "typed-redux-saga";
import { getGuid, getLoginId } from "@/net/auth/tokenClaims";
import { getCustomerInfo } from "@/src/shared/customer/selectors";
import { getSfmcLanguage } from "../selectors";
import { SFMC } from "../services/SFMC";

/** Sends the attributes by which the service selects the customer's messages. Doesn't wait for the service. */
function* sendAttributes(jovId: string) {
  const loginId = yield* select(getLoginId);
  SFMC.setAttribute("MDMId", (yield* select(getCustomerInfo)).mdmId ?? "");
  SFMC.setAttribute("LoginId", loginId);
  SFMC.setAttribute("JOVId", jovId);
  SFMC.setAttribute("Language", yield* select(getSfmcLanguage));
  // Clears the attribute that isn't the login id, since it could still be the last customer's.
  const isEmail = loginId.includes("@");
  SFMC.setAttribute("EmailAddress", isEmail ? loginId : "");
  SFMC.setAttribute("MobilePhone", isEmail ? "" : loginId);
}

/** Registers the phone for this customer. Until then, the service sends it the last customer's messages. */
export function* registerCustomer() {
  const jovId = yield* select(getGuid);
  if (!jovId) return;
  yield* call(SFMC.setContactKey, jovId);
  yield* sendAttributes(jovId);
  yield* call(SFMC.setPush);
}
