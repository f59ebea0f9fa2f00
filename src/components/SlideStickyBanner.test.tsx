import { act, fireEvent, render, screen } from "@testing-library/react";
import { store } from "@/framework/store/storeIndex";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { SlideStickyBanner } from "./SlideStickyBanner";

const { tagClick, trackClickBanner } = hostFunctions;
const done: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  done.length = 0;
  hostFunctions.tagClick = (text) => done.push(`tag ${text}`);
  hostFunctions.trackClickBanner = (_product, action) => done.push(action);
  jest.spyOn(store, "dispatch").mockImplementation((action) => action);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  Object.assign(hostFunctions, { tagClick, trackClickBanner });
});

const banner = (
  <SlideStickyBanner text="Dental care" language="en" delayTime={9000} onClose={() => done.push("closed")} />
);
const press = (text: string | HTMLElement) => {
  fireEvent.click(typeof text === "string" ? screen.getByText(text) : text);
  act(() => jest.advanceTimersByTime(1000));
};

it("covers the page only after the delay, and reports each press and what it does", () => {
  render(banner);
  expect(done).toEqual(["display"]);
  expect(document.body.textContent).toBe("");
  act(() => jest.advanceTimersByTime(9000));
  press("Tips");
  press("Tips");
  press("Dental care");
  press(screen.getAllByRole("button")[0] as HTMLElement);
  const presses = [
    "tag Tips",
    "collapse",
    "tag Tips",
    "expand",
    "tag Dental care",
    "click",
    "tag Close",
    "closed",
    "close",
  ];
  expect(done).toEqual(["display", ...presses]);
});

it("stops its timer if it unmounts before the delay is over", () => {
  render(banner).unmount();
  expect(jest.getTimerCount()).toBe(0);
});
