import { getBannerStatus, updateBannerStatus } from "./bannerStatus";
import { getVimoHeaders, setVimoHeaders } from "./requestHeaders";
import { UserSession } from "./UserSession";

test("a closed banner stays closed until the app is unlocked again", () => {
  updateBannerStatus("P", "D", "C", false, "card");
  expect(getBannerStatus("P", "D", "C", "card")).toBe(true); // nothing is kept before the first unlocking

  UserSession.initUserSession();
  updateBannerStatus("P", "D", "C", false, "card");
  updateBannerStatus("P", "D", "C", true, "card");
  UserSession.setUserSession({ readyToShowOfferPopUp: false });
  expect(getBannerStatus("P", "D", "C", "card")).toBe(false);
  expect(getBannerStatus("P", "D2", "C", "card")).toBe(true);

  UserSession.initUserSession();
  expect(getBannerStatus("P", "D", "C", "card")).toBe(true);
});

test("a header replaces itself in any letter case", () => {
  setVimoHeaders({ jovId: "42", DeviceID: "d" });
  setVimoHeaders({ JOVID: "" });
  expect(getVimoHeaders()).toEqual({ JOVID: "", DeviceID: "d" });
});
