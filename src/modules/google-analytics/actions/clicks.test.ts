import { forgetScreenIds, ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { firebaseAnalyticsEvent, trackClickBanner } from "./analyticsEvents";
import { recordPreviousScreen } from "./configActions";
import { withGaClickCtaBtn } from "./withGaClickCtaBtn";

const done: unknown[] = [];
beforeEach(() => {
  done.length = 0;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    done.push(action);
    return action;
  });
  forgetScreenIds();
  ScreenIdStack.screenAppear("vimo-home/home");
});
afterEach(() => jest.restoreAllMocks());

const onPress = () => done.push("pressed");

it("reports a press in English, with its screen, and then acts", () => {
  withGaClickCtaBtn({ gaText: { en: "Language", zh: "語言" }, onPress });
  const params = { displayed_button_text: "Language", screen_path: "vimo-home/home" };
  expect(done).toEqual([
    recordPreviousScreen({ label: "Language", screenId: "vimo-home/home" }),
    firebaseAnalyticsEvent({ event: "click_cta_button", params }),
    "pressed",
  ]);
});

it("acts when the report is off or fails", () => {
  withGaClickCtaBtn({ gaText: "Language", gaEnabled: false, onPress });
  jest.spyOn(store, "dispatch").mockImplementation(() => {
    throw new Error("no store");
  });
  withGaClickCtaBtn({ gaText: "Language", onPress });
  expect(done).toEqual(["pressed", "pressed"]);
});

it.each([
  ["the current screen", undefined, false, "system/banner"],
  ["the one under an overlay", null, true, "vimo-home/home"],
  ["the given one, even an empty one", "", true, ""],
])("reports a banner on %s", (_name, screenPath, withoutOverlay, screen_path) => {
  ScreenIdStack.screenAppear("system/banner");
  trackClickBanner("EB", "click", "EB", "Tips", screenPath, withoutOverlay);
  const params = { product: "EB", banner_action: "click", banner_plan_name: "EB", banner_title: "Tips", screen_path };
  expect(done).toEqual([firebaseAnalyticsEvent({ event: "click_banner", params })]);
});
