// Tests the fields of a claim on phones with other number formats and in other time zones.
import { fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { PanelHost } from "@/platform/host/PanelHost";
import { simulate } from "@/platform/simulator";
import { beginClaim, claim, prepareClaims } from "../claim/testClaim";
import { AmountField } from "./AmountField";
import { VisitDateField } from "./VisitDateField";
import { withClaim } from "./withClaim";

// Icon fonts only load through the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

function Amount({ isLenient }: { isLenient: boolean }) {
  const [value, setValue] = useState("");
  return <AmountField aria-label="Amount" currency="HKD" isLenient={isLenient} value={value} onChange={setValue} />;
}

test.each([
  ["12,50", "fr-HK", "12.50"],
  ["12.50", "zh-Hant-HK", "12.50"],
  ["1,250", "zh-Hant-HK", "1250"],
])("typing %s on a phone with the locale %s gives %s", (keys, locale, expected) => {
  simulate({ device: { locale } });
  for (const isLenient of [true, false]) {
    const { unmount } = render(<Amount isLenient={isLenient} />);
    const field = screen.getByLabelText<HTMLInputElement>(/^Amount/);
    for (const key of keys) fireEvent.change(field, { target: { value: field.value + key } });
    expect(field.value).toBe(expected);
    unmount();
  }
});

test("the day of a visit is the same in all countries", async () => {
  await prepareClaims();
  const claimId = await beginClaim();
  const Step = withClaim(() => <VisitDateField aria-label="Date" />);
  render(
    <Provider store={store}>
      <PanelHost />
      <Step componentId="Component1" claimId={claimId} />
    </Provider>,
  );
  fireEvent.click(screen.getByLabelText(/^Date/));
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  const visit = new Date(claim().form.consultationDate ?? "");
  const dayIn = (timeZone: string) => visit.toLocaleDateString("en", { timeZone });
  const zones = ["Pacific/Honolulu", "America/New_York", "Europe/London", "Asia/Tokyo", "Pacific/Auckland"];
  expect(new Set([visit.toLocaleDateString("en"), ...zones.map(dayIn)]).size).toBe(1);
});
