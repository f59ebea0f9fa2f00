import { forgetScreenIds, ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { firebaseAnalyticsEvent, trackClickBanner, trackScrollDepth } from "./analyticsEvents";
import { recordPreviousScreen } from "./configActions";
import { withGaClickBanner } from "./withGaClickBanner";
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
/** Resolves when the events have been sent. They first wait for the name of their screen. */
const named = () => new Promise((resolve) => setTimeout(resolve, 0));
const onScreen = (event: string, params: object, screen_path = "vimo-home/home") =>
  firebaseAnalyticsEvent({ event, params: { ...params, screen_path, screen_name: screen_path } });

it("reports a press in English with its screen, and calls onPress at once", async () => {
  withGaClickCtaBtn({ gaText: { en: "Language", zh: "語言" }, onPress });
  // The press opens another screen before the event is sent. The event must still name the screen with the button.
  ScreenIdStack.screenAppear("vimo-profile/language");
  await named();
  expect(done).toEqual([
    recordPreviousScreen({ label: "Language", screenId: "vimo-home/home" }),
    "pressed",
    onScreen("click_cta_button", { displayed_button_text: "Language" }),
  ]);
});

it("calls onPress even if the report is off or fails", async () => {
  withGaClickCtaBtn({ gaText: "Language", gaEnabled: false, onPress });
  withGaClickBanner({ title: "", action: "click", onPress });
  withGaClickBanner({ title: 5 as never, action: "click", onPress });
  jest.spyOn(store, "dispatch").mockImplementation(() => {
    throw new Error("no store");
  });
  withGaClickCtaBtn({ gaText: "Language", onPress });
  await named();
  expect(done).toEqual(["pressed", "pressed", "pressed", "pressed"]);
});

it.each([
  ["the current screen", undefined, false, "system/banner"],
  ["the screen below an overlay", null, true, "vimo-home/home"],
  ["the given screen, even if it's empty", "", true, ""],
])("reports a banner on %s", async (_name, screenPath, withoutOverlay, screen_path) => {
  ScreenIdStack.screenAppear("system/banner");
  trackClickBanner("EB", "click", "EB", "Tips", screenPath, withoutOverlay);
  await named();
  const params = { product: "EB", banner_action: "click", banner_plan_name: "EB", banner_title: "Tips" };
  expect(done).toEqual([onScreen("click_banner", params, screen_path)]);
});

it("reports the scroll depth as a string", async () => {
  trackScrollDepth("vertical", 25, "vimo-eb/policy-details");
  await named();
  const params = { scroll_direction: "vertical", scroll_depth_threshold: "25" };
  expect(done).toEqual([onScreen("scroll_depth", params, "vimo-eb/policy-details")]);
});

const title = "Travel cover for the whole family, from the first day on";
const shortTitle = "Travel cover for the whole family, from the first ";

it.each([
  ["display", undefined, []],
  ["click", undefined, [shortTitle]],
  ["click", "Get a quote", ["Get a quote"]],
])("reports the %s of a banner with the button text %s", async (action, ctaButtonText, buttons) => {
  withGaClickBanner({ title, ctaButtonText, cmsProfile: ["ebStaff", "LIFE01", "ghkMotor", "OTHER"], action });
  await named();
  const lines = "EB,LIFE,GI,OTHER";
  const banner = { product: lines, banner_action: action, banner_plan_name: lines, banner_title: shortTitle };
  expect(done).toEqual([
    onScreen("click_banner", banner),
    ...buttons.map((displayed_button_text) => onScreen("click_cta_button", { displayed_button_text })),
  ]);
});
