// iOS: number pads have no key that closes them, so each field needs a button above the keyboard.
import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import "@/framework/buttonTexts";
import { store } from "@/framework/store/storeIndex";
import { I18n } from "@/framework/texts";
import { WindowProvider } from "@/platform/device/os";
import { AmountField } from "./modules/vimo-eb/components/AmountField";
import { LeadFormScreen } from "./modules/vimo-my-privileges/leads/LeadFormScreen";
import "./shared/offers/texts";

afterEach(() => {
  I18n.locale = "en";
});

test.each<[field: string, inputMode: string, form: ReactElement]>([
  [
    "a claim's amount",
    "decimal",
    <AmountField key="1" aria-label="Amount" value="" currency="HKD" onChange={() => undefined} />,
  ],
  ["a phone number", "tel", <LeadFormScreen key="2" form="leadGeneration" />],
])("the number pad for %s has a close button in the app's language", (_field, inputMode, form) => {
  I18n.locale = "zh";
  render(
    <Provider store={store}>
      <WindowProvider>{form}</WindowProvider>
    </Provider>,
  );
  expect(screen.UNSAFE_getByProps({ inputMode }).props.inputAccessoryViewButtonLabel).toBe("完成");
});
