import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { mergeTexts } from "@/framework/texts";
import { PanelHost } from "@/platform/host/PanelHost";
import { simulate } from "@/platform/simulator";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { LanguageButtonWithPicker } from "./LanguageButtonWithPicker";

mergeTexts({ en: { UI_CANCEL: "Cancel" }, zh: { UI_CANCEL: "取消" } });

const { withGaClickCtaBtn } = hostFunctions;
const done: unknown[] = [];

beforeEach(() => {
  done.length = 0;
  hostFunctions.withGaClickCtaBtn = ({ gaText, onPress }) => {
    done.push(gaText);
    onPress?.();
  };
});
afterEach(() => {
  hostFunctions.withGaClickCtaBtn = withGaClickCtaBtn;
});

const store = {
  getState: () => ({ persistedReducer: { "vimo-profile": { language: "zh" } } }),
  subscribe: () => () => undefined,
  dispatch: (action: unknown) => done.push(action),
};

const change = { type: USER_CHANGE_LOCALE, payload: { lang: "en", isPrelogin: true } };
it.each([
  ["ios", "English", ["Language", "English", change]],
  ["android", "English", ["Language", "English", change]],
  ["ios", "Cancel", ["Language"]],
  ["android", "Cancel", ["Language"]],
] as const)("on %s, the customer chooses %s", async (os, answer, expected) => {
  simulate({ device: { os } });
  render(
    <Provider store={store as never}>
      <LanguageButtonWithPicker isPrelogin />
      <PanelHost />
    </Provider>,
  );
  await act(async () => fireEvent.click(screen.getByText("繁")));
  await act(async () => fireEvent.click(screen.getByRole("button", { name: answer })));
  expect(done).toEqual(expected);
});
