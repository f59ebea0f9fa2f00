/*
 * Drives one registry through loading, showing and ending pop-ups, and records each action that it
 * dispatches. Readiness and wake-ups are separate: the first also depends on the current screen,
 * the second on whether the first round is over. Each test starts with "first" at priority 3 and
 * "second" at 5, on the home screen.
 */
import { NEXT_BANNER_TO_SHOW } from "../actionTypes";
import { ScreenIdStack } from "../navigation/screenIdStack";
import { HomePagePopUpRegistry } from "./HomePagePopUpRegistry";

const HOME = "vimo-home-revamp/home";
let woken: string[];
let popUps: HomePagePopUpRegistry;

beforeEach(() => {
  woken = [];
  popUps = new HomePagePopUpRegistry();
  popUps.setDispatch(({ type }) => woken.push(type));
  popUps.register("second", 5);
  popUps.register("first", 3);
  // Ignored, since the name is taken. With priority 1, "second" would come before "first".
  popUps.register("second", 1);
  ScreenIdStack.screenAppear(HOME);
});

test("a pop-up is ready when its data has loaded and all pop-ups before it have ended", () => {
  const ready = () => ["first", "second", "unknown"].filter((name) => popUps.getIsReadyToDisplay(name));
  popUps.setFetchDataCompleted("second");
  expect(ready()).toEqual([]);
  popUps.setFetchDataCompleted("first");
  expect(ready()).toEqual(["first"]);
  popUps.setJourneyEnded("first");
  // Having ended doesn't make a pop-up unready, so "first" is still listed.
  expect(ready()).toEqual(["first", "second"]);
  expect(popUps.getIsJourneyEnded("unknown")).toBe(true);
});

test.each([
  [HOME, true],
  ["vimo-modal/modal-offer", true],
  ["vimo-profile/profile", false],
  ["", false],
])("pop-ups may show over %s: %s", (screen, may) => {
  popUps.setFetchDataCompleted("first");
  ScreenIdStack.screenAppear(screen);
  expect(popUps.getIsReadyToDisplay("first")).toBe(may);
});

test("the first pop-up waits for the data of all others, unless it's independent", () => {
  // Priority 1 puts it ahead of both others, so it's ready once its own data is there, although
  // "second" is still loading.
  popUps.register("prompt", 1, true);
  popUps.setFetchDataCompleted("first");
  expect(woken).toEqual([]);
  popUps.setFetchDataCompleted("prompt");
  expect(woken).toEqual([NEXT_BANNER_TO_SHOW]);
  popUps.setFetchDataCompleted("second");
  // Nothing has started to show, so the last missing data wakes the pop-ups again.
  expect(woken).toHaveLength(2);
});

test("after the first pop-up, the next one starts when a pop-up ends, and not when data arrives", () => {
  popUps.setFetchDataCompleted("first");
  // Ends the first round. Otherwise the next line would complete the data and wake a pop-up.
  popUps.setStartedShowing();
  popUps.setFetchDataCompleted("second");
  expect(woken).toEqual([]);
  popUps.setJourneyEnded("first");
  expect(woken).toEqual([NEXT_BANNER_TO_SHOW]);
});

test("the remaining pop-ups continue when the customer returns to the home screen", () => {
  // The path must equal the home screen's exactly; a longer one doesn't count.
  popUps.resume(`${HOME}/feature`);
  expect(woken).toEqual([]);
  popUps.resume(HOME);
  expect(woken).toHaveLength(1);
  popUps.setJourneyEnded("first");
  popUps.setJourneyEnded("second");
  // Both endings above dispatched too, so the record is emptied before the last check.
  woken = [];
  popUps.resume(HOME);
  expect(woken).toEqual([]);
});
