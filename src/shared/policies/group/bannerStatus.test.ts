import { UserSession } from "@/src/shared/customer/UserSession";
import { getBannerStatus, updateBannerStatus } from "./bannerStatus";

test("a closed banner stays closed until the app is unlocked again", () => {
  updateBannerStatus("P", "D", "C", false, "card");
  expect(getBannerStatus("P", "D", "C", "card")).toBe(true); // Nothing is stored before the app is first unlocked

  UserSession.initUserSession();
  updateBannerStatus("P", "D", "C", false, "card");
  updateBannerStatus("P", "D", "C", true, "card");
  UserSession.setUserSession({ readyToShowOfferPopUp: false });
  expect(getBannerStatus("P", "D", "C", "card")).toBe(false);
  expect(getBannerStatus("P", "D2", "C", "card")).toBe(true);

  UserSession.initUserSession();
  expect(getBannerStatus("P", "D", "C", "card")).toBe(true);
});
