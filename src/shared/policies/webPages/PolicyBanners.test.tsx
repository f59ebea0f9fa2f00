import { act, fireEvent, render, screen } from "@testing-library/react";
import { type ComponentProps, useState } from "react";
import { calls } from "@/platform/simulator";
import { UserSession } from "@/src/shared/customer/UserSession";
import { initialBanners } from "./bannerState";
import { PolicyBanners } from "./PolicyBanners";
import { mayShowBanner } from "./policyPages";

const numbers = { policyNumber: "P1", certificateNumber: "C1", dependentNumber: "01" };
const banners = {
  language: "en",
  bannerContent: {},
  claimHistoryBanner: { title: "Your claims" },
  claimHistorySpeechPopup: { text: "Claims take five days", closeText: "Got it" },
  webinarBanner: { text: "See you on Friday", closeText: "Got it" },
};

function Screen({ start, ...props }: { start: object } & Partial<ComponentProps<typeof PolicyBanners>>) {
  const [state, setState] = useState({ ...initialBanners, ...numbers, ...start });
  return <PolicyBanners {...banners} {...props} state={state} onChange={(patch) => setState({ ...state, ...patch })} />;
}

const panels = () => calls("links").map(({ args }) => args[0]);

beforeEach(() => {
  jest.useFakeTimers();
  UserSession.initUserSession();
});
afterEach(() => jest.useRealTimers());

test("the claim history opens its panel once, and shows its bubble until the customer closes it", async () => {
  const { rerender } = render(<Screen start={{ isOnEbClaimHistoryWebView: true }} />);
  rerender(<Screen start={{}} language="zh" />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const query = "policyNumber=P1&certificateNumber=C1&dependentNumber=01";
  expect(panels()).toEqual([`vivuzizersit://vimo-eb/claim-history-modal?${query}`]);

  expect(screen.queryByText("Claims take five days")).not.toBeNull();
  fireEvent.click(screen.getByText("Got it"));
  expect(screen.queryByText("Claims take five days")).toBeNull();
  expect(mayShowBanner(numbers, "claim-history-speech-popup")).toBe(false);
});

test.each([
  ["a page without all three numbers", { isOnEbClaimHistoryWebView: true, certificateNumber: "" }, {}],
  ["a service without banners", { isOnEbClaimHistoryWebView: true, isEbWebinarConfirmationScreen: true }, undefined],
  ["another page", {}, {}],
])("%s shows nothing", async (_name, start, found) => {
  const none = { claimHistoryBanner: {}, claimHistorySpeechPopup: {}, webinarBanner: {} };
  render(<Screen start={start} {...(found ?? none)} />);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect([panels(), document.body.textContent]).toEqual([[], ""]);
});
