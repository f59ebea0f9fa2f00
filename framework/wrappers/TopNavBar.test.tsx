/*
 * Tests the top bar from its pure parts up to the drawn result. The first tests call the functions
 * that merge options and match shadow patterns. The later ones render screens wrapped by
 * `withTopNavBar` with the real store and navigation, press buttons, and read the bar's state from
 * the props that the wrapper passes down. Those tests share the store and the registered screens,
 * which is why everything is reset before each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { onNavigationEvent, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { ScreenIdStack } from "../navigation/screenIdStack";
import { bindScreenInfo } from "../navigation/screenInfo";
import { resetForTests } from "../resetForTests";
import { store } from "../store/storeIndex";
import { mergeTexts } from "../texts";
import { initialTopBar, mergeTopBar, type TopBarOptions, type TopBarProps } from "./topBarOptions";
import { isTopNavShadowDisabled, registerDisableTopNavShadow } from "./topNavShadow";
import { withTopNavBar } from "./withTopNavBar";
import type { AnyComponent } from "./wrapper";

beforeEach(resetForTests);

const defaults = initialTopBar();
const close = { id: "closeBtn" };

test.each<[string, TopBarOptions, object]>([
  ["a title's text", { title: { text: "Claims" } }, { title: { ...defaults.title, text: "Claims" } }],
  ["nothing", { title: { text: undefined }, leftButtons: undefined }, {}],
  ["no left button", { leftButtons: [] }, { leftButtons: [] }],
  ["a right button", { rightButtons: [close] }, { rightButtons: [close] }],
  ["a colour", { background: { color: "white" } }, { background: { visible: true, color: "white" } }],
])("merging %s doesn't change the rest of the bar", (_, options, changed) => {
  // An undefined value keeps the default, but an empty list replaces it. This is how a screen
  // removes the left button without losing it by accident.
  expect(mergeTopBar(defaults, options)).toEqual({ ...defaults, ...changed });
});

test("a transparent bar covers the content, unless the screen changes this", () => {
  expect(initialTopBar(undefined, true)).toMatchObject({ drawBehind: true, background: { visible: false } });
  expect(initialTopBar({ drawBehind: false }, true)).toMatchObject({ drawBehind: false });
});

test("patterns for the shadow ignore upper and lower case, and an invalid one has no effect", () => {
  // Not a valid regular expression. It must neither throw nor stop the next pattern from working.
  registerDisableTopNavShadow("(");
  registerDisableTopNavShadow("/page/\\d+$");
  // Each path is made the current one before the check. "/PAGE/12" matches despite its capitals,
  // and "/page/x" doesn't, because the pattern needs digits at the end.
  const disabled = ["/PAGE/12", "/page/x"].map((path) => {
    ScreenIdStack.screenAppear(path);
    return isTopNavShadowDisabled();
  });
  expect(disabled).toEqual([true, false]);
});

/**
 * `Note` stores its latest props here, so a test can call the functions that the wrapper gives to
 * a screen.
 */
let bar: TopBarProps;
const Note: AnyComponent = (props) => {
  bar = props;
  return <Text>{props.note}</Text>;
};
const Page = withTopNavBar(Note);

test("the back button closes the screen and is reported, unless the screen handles it", async () => {
  // The throwing mock shows that a failure in analytics doesn't keep the screen from closing.
  const tagClick = jest.spyOn(hostFunctions, "tagClick").mockImplementation(() => {
    throw new Error("no analytics");
  });
  const commands: string[] = [];
  // Listens before `setRoot`, so that command is the first in the list.
  const end = onNavigationEvent("commandIssued", ({ name }) => commands.push(name));
  registerScreen("page", () => Page);
  await setRoot({ stack: { children: [{ name: "page" }] } });
  render(
    <Provider store={store}>
      <Page componentId="Component1" note="here" topBar={{ title: { text: "Claims" } }} />
    </Provider>,
  );
  expect(screen.getByRole("heading").textContent).toBe("Claims");
  expect(screen.getByText("here")).toBeTruthy();

  fireEvent.click(screen.getByRole("button", { name: "Back" }));
  // Lets pending promises finish, as the command may be issued after the click handler has
  // returned.
  await new Promise((resolve) => setTimeout(resolve));
  expect(commands).toEqual(["setRoot", "pop"]);
  expect(tagClick).toHaveBeenCalledWith("backBtn");

  const onPress = jest.fn();
  const rightButtons = [{ id: "skipBtn", text: "Skip" }];
  // Once the screen has its own `onPress`, it receives the id of the pressed button. The title
  // came from the caller and must survive this merge.
  act(() => bar.mergeTopNavBarOptions("", { topBar: { onPress, rightButtons } }));
  fireEvent.click(screen.getByText("Skip"));
  expect(onPress).toHaveBeenCalledWith({ buttonId: "skipBtn" });
  expect(bar.topNavBarState.title.text).toBe("Claims");
  end();
});

test("a screen's own title shows if the caller sets none, and changes with the language", () => {
  mergeTexts({ en: { UI_SPOKEN_NEW: "Claims" }, zh: { UI_SPOKEN_NEW: "索償" } });
  const Claims = withTopNavBar(bindScreenInfo("sample", "claims")(Note, "UI_SPOKEN_NEW"));
  // Creates a reducer that ignores actions and returns a fixed language. Replacing the store's
  // reducer makes Redux dispatch an action, so the mounted screen sees the new language.
  const language = (value: string) => () => ({ persistedReducer: { "vimo-profile": { language: value } } });
  const drawnTitle = (text?: string) => {
    const { unmount } = render(
      <Provider store={store}>
        <Claims componentId="Component1" topBar={{ title: { text } }} />
      </Provider>,
    );
    // Switches the language while the screen stays mounted, which proves that the title is not
    // fixed at the first render.
    const titles = ["en", "zh"].map((value) => {
      act(() => store.replaceReducer(language(value) as never));
      return screen.queryByRole("heading")?.textContent;
    });
    // Without this, the next call would find two headings, and `queryByRole` throws on more than
    // one.
    unmount();
    return titles;
  };
  // An empty text from the caller counts as no title, so the screen's own key is translated. A
  // title that the caller sets stays the same in both languages.
  expect([drawnTitle(""), drawnTitle("My claims")]).toEqual([
    ["Claims", "索償"],
    ["My claims", "My claims"],
  ]);
});
