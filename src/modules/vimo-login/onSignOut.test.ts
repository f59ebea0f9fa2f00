import { UserSession } from "@/src/shared/customer/UserSession";
import { cleanUpLogin } from "./onSignOut";

test("a sign-out deletes the customer's record, so that the next customer's home screen can't show it", async () => {
  UserSession.setUserSession({ consumerLogin: { lobs: ["DOD"] } });
  await cleanUpLogin();
  expect(UserSession.getUserSession().consumerLogin).toBeUndefined();
});
