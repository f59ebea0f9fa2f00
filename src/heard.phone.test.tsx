// What screen readers say of the app's screens on phones.
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { WindowProvider } from "@/platform/os";
import { port } from "@/vimo-mobile-stylesheet/app/port";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import "@/framework/spokenTexts";
import { announced } from "@/scripts/phone/announced";
import { SendingOverlay } from "./modules/vimo-eb/components/SendingOverlay";
import { NewPasscode } from "./modules/vimo-login/screens/NewPasscode";
import "./modules/vimo-login/texts";

// With a phone below it, it runs itself.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

Object.assign(port, { t });

const App = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <WindowProvider>{children}</WindowProvider>
  </Provider>
);

const isIos = process.env.EXPO_OS === "ios";

describe("a new PIN", () => {
  const enter = (digits: string) => {
    for (const digit of digits) fireEvent.press(screen.getByRole("button", { name: digit }));
  };

  test("each question is heard, and each digit counted", () => {
    render(<NewPasscode />, { wrapper: App });
    enter("246813");
    const counted = [1, 2, 3, 4, 5].map((count) => `${count} of 6 digits entered`);
    expect(announced()).toEqual([...(isIos ? counted : []), "Confirm PIN"]);
    expect(screen.getByRole("status").props).toMatchObject({ accessibilityLiveRegion: "polite" });
  });

  test("a refusal is heard", () => {
    render(<NewPasscode />, { wrapper: App });
    enter("246813246814");
    const refusal = "Passcodes did not match.\nTry again.";
    expect(screen.getByText(refusal).parent?.parent?.parent?.props).toMatchObject({
      accessibilityLiveRegion: "assertive",
    });
    expect(announced().includes(refusal)).toBe(isIos);
    expect(announced().at(-1)).toBe("Create PIN");
  });
});

describe("waiting", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  test("it has a name, which is said once when it takes longer than a moment", () => {
    render(
      <>
        <Spinner />
        <Spinner />
      </>,
    );
    expect(screen.getAllByRole("progressbar", { name: "Loading" })).toHaveLength(2);
    wait(900);
    expect(announced()).toEqual([]);
    wait(100);
    expect(announced()).toEqual(["Loading"]);
  });

  test("a claim that is being sent says so", () => {
    render(<SendingOverlay />, { wrapper: App });
    wait(1000);
    expect(announced()).toEqual(["Sending your claim"]);
  });
});
