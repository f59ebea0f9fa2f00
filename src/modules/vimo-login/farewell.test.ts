import { UserSession } from "@/src/shared/customer/UserSession";
import { leaveLogin } from "./farewell";

test("the next customer's home screen can't begin with the record of who has left", async () => {
  UserSession.setUserSession({ consumerLogin: { lobs: ["DOD"] } });
  await leaveLogin();
  expect(UserSession.getUserSession().consumerLogin).toBeUndefined();
});
