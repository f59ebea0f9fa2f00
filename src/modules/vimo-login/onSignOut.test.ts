import { UserSession } from "@/src/shared/customer/UserSession";
import { cleanUpLogin } from "./onSignOut";

test("the next customer's home screen can't begin with the record of who has left", async () => {
  UserSession.setUserSession({ consumerLogin: { lobs: ["DOD"] } });
  await cleanUpLogin();
  expect(UserSession.getUserSession().consumerLogin).toBeUndefined();
});
