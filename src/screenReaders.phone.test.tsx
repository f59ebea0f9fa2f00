// Tests what screen readers say on the app's screens, on Android and iOS.
import { configureStore, type UnknownAction } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen, waitFor, within } from "@testing-library/react-native";
import type { PropsWithChildren, ReactElement } from "react";
import { AccessibilityInfo, FlatList, Text, View } from "react-native";
import { Provider } from "react-redux";
import type { ReactTestInstance } from "react-test-renderer";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { getScreenReaderFocus } from "@/platform/accessibility/screenReaderFocus";
import { WindowProvider } from "@/platform/device/os";
import { ListDialog } from "@/platform/host/ListDialog";
import { UserActivityView } from "@/platform/input/UserActivityView";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { mergeOptions, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import "@/framework/spokenTexts";
import { getJovId } from "@/net/auth/authSelectors";
import { announced } from "@/scripts/phone/announced";
import { emit } from "@/scripts/phone/native";
import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { ArticleCard } from "@/vimo-mobile-stylesheet/ArticleCard";
import { Avatar } from "@/vimo-mobile-stylesheet/Avatar";
import { RequestPermissionScreen } from "@/vimo-mobile-stylesheet/RequestPermissionScreen";
import { TutorialPopUp } from "@/vimo-mobile-stylesheet/TutorialPopUp";
import { TermRow } from "./components/TermRow";
import { Unavailable } from "./components/Unavailable";
import { ImageActionsModal } from "./modules/aktivo-onboarding/components/ImageActionsModal";
import { TrackerDeviceSection } from "./modules/aktivo-onboarding/components/TrackerDeviceSection";
import { TutorialStep } from "./modules/aktivo-onboarding/components/TutorialStep";
import { ChatButton } from "./modules/main/components/ChatButton";
import { SystemPage } from "./modules/main/components/SystemPage";
import { OverlayCard } from "./modules/vimo-common/components/OverlayCard";
import { UserInfoSection } from "./modules/vimo-customer-profile/components/UserInfoSection";
import { FeaturePageStaticOverlayScreen } from "./modules/vimo-eb/banners/FeaturePageStaticOverlayScreen";
import { ClaimDocuments } from "./modules/vimo-eb/components/ClaimDocuments";
import { ClaimStepHeader } from "./modules/vimo-eb/components/ClaimStepHeader";
import { OtherInsurerSection } from "./modules/vimo-eb/components/OtherInsurerSection";
import { SendingOverlay } from "./modules/vimo-eb/components/SendingOverlay";
import { TermsSwitch } from "./modules/vimo-eb/components/TermsSwitch";
import { VisitSection } from "./modules/vimo-eb/components/VisitSection";
import { withClaim } from "./modules/vimo-eb/components/withClaim";
import { ClaimOutcomePage } from "./modules/vimo-eb/screens/ClaimOutcomePage";
import { IntroPage } from "./modules/vimo-intro/screens/IntroPage";
import { PromotionalOfferSwiper } from "./modules/vimo-jov-promotional-offer/components/PromotionalOfferSwiper";
import { SlideCarousel } from "./modules/vimo-login/components/SlideCarousel";
import { NewPasscode } from "./modules/vimo-login/screens/NewPasscode";
import { ActionModal } from "./modules/vimo-modal/components/ActionModal";
import { FullScreenModal } from "./modules/vimo-modal/components/FullScreenModal";
import { ModalCard } from "./modules/vimo-modal/components/ModalCard";
import { LeadFormScreen } from "./modules/vimo-my-privileges/leads/LeadFormScreen";
import { MeetOurConsultantSuccessView } from "./modules/vimo-my-privileges/leads/MeetOurConsultantSuccessView";
import { MyPrivilegesOfferOverlay } from "./modules/vimo-my-privileges/overlay/MyPrivilegesOfferOverlay";
import { BannerPicture } from "./shared/messages/homeBanner/BannerPicture";
import { SpeechPopUp } from "./shared/speechBubble/SpeechPopUp";
import "@/src/shared/identity/texts";
import "@/src/shared/offers/texts";

// The simulated phone needs the real `AccessibilityInfo`.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

Object.assign(hostFunctions, { t });

const App = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <WindowProvider>{children}</WindowProvider>
  </Provider>
);

const isIos = process.env.EXPO_OS === "ios";

const setScreenReader = (isOn: boolean) =>
  act(() => emit(isIos ? "screenReaderChanged" : "touchExplorationDidChange", isOn));

describe("a new PIN", () => {
  const enter = (digits: string) => {
    for (const digit of digits) fireEvent.press(screen.getByRole("button", { name: digit }));
  };

  test("announces each step, and counts the digits", async () => {
    render(<NewPasscode />, { wrapper: App });
    if (!isIos) await waitFor(() => expect(announced()).toEqual(["Create PIN"]));
    enter("246813");
    const counted = [1, 2, 3, 4, 5].map((count) => `${count} of 6 digits entered`);
    expect(announced()).toEqual([...(isIos ? counted : ["Create PIN"]), "Confirm PIN"]);
    expect(screen.getByRole("status").props).toMatchObject({ accessibilityLiveRegion: "polite" });
  });

  test("announces that the two entries differ", async () => {
    render(<NewPasscode />, { wrapper: App });
    if (!isIos) await waitFor(() => expect(announced()).toEqual(["Create PIN"]));
    enter("246813246814");
    const refusal = "Passcodes did not match.\nTry again.";
    const isRegion = ({ type, props }: { type: unknown; props: { accessibilityLiveRegion?: string } }) =>
      typeof type === "string" && props.accessibilityLiveRegion === "assertive";
    expect(within(screen.root.find(isRegion)).getByText(refusal)).toBeTruthy();
    expect(announced().includes(refusal)).toBe(isIos);
    expect(announced().at(-1)).toBe("Create PIN");
  });
});

describe("spinners", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  test("have a name, which is announced once after a second", () => {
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

  test("announce that a claim is being sent", () => {
    render(<SendingOverlay />, { wrapper: App });
    wait(1000);
    expect(announced()).toEqual(["Sending your claim"]);
  });
});

test("a claim form names its step, answers and accepted terms, and announces added and deleted photos", async () => {
  const customer = getJovId(store.getState()) ?? "";
  const claimWith = (form: EBClaimForm) => ({
    persistedReducer: { "vimo-eb-claims": { claims: [{ id: "1", customer, policy: {}, form }] } },
  });
  const claims = configureStore({
    reducer: (state = claimWith({}), { type, payload }: UnknownAction & { payload?: EBClaimForm }) =>
      type === "change" && payload ? claimWith(payload) : state,
  });
  const Step = withClaim(() => (
    <>
      <ClaimStepHeader reached={2} />
      <ClaimDocuments category="receipt" label="Receipt" />
      <TermsSwitch isLink onPress={() => undefined} />
      <TermsSwitch onPress={() => undefined} />
      <VisitSection />
      <OtherInsurerSection />
    </>
  ));
  render(
    <Provider store={claims}>
      <Step componentId="Component1" claimId="1" />
    </Provider>,
  );
  const step = "Step 2 of 2, documents";
  expect(screen.getByRole("img", { name: step })).toBeTruthy();
  const arrival = isIos ? [] : [step];
  await waitFor(() => expect(announced()).toEqual(arrival));
  expect(screen.getByRole("button", { name: "Terms and Conditions, not accepted yet" })).toBeTruthy();
  const files = { receipt: [{ uri: "file:///a.jpg", fileName: "a.jpg" }] };
  await act(async () => claims.dispatch({ type: "change", payload: { agreed: true, secondClaim: "false", files } }));
  expect(announced()).toEqual([...arrival, "Document\u00a01 added"]);
  expect(screen.getByRole("button", { name: "Terms and Conditions, accepted" })).toBeTruthy();
  expect(screen.getByRole("switch", { name: "I agreed the Terms and Conditions" })).toBeChecked();
  // The native switch takes its name only from `accessibilityLabel`.
  const maternity = "Related to Maternity?";
  expect(screen.getByLabelText(maternity).props.accessibilityLabel).toBe(maternity);
  // Fields include their labels, so the visible labels must be hidden from screen readers.
  for (const label of [maternity, "*Total Bill Amount"]) expect(screen.queryByText(label)).toBeNull();
  expect(screen.getByLabelText(/^\*Total Bill Amount, /)).toBeTruthy();
  expect(screen.getByRole("radio", { name: /^No, / })).toBeChecked();
  const focus = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockImplementation(() => undefined);
  fireEvent.press(screen.getByRole("button", { name: "Delete Document\u00a01" }));
  expect(focus.mock.calls).toEqual([
    [expect.objectContaining({ props: expect.objectContaining({ accessibilityLabel: "Receipt" }) }), "focus"],
  ]);
  await act(async () => claims.dispatch({ type: "change", payload: { agreed: true } }));
  expect(announced().at(-1)).toBe("Deleted, 0 left");
});

const sent = { id: "1", policy: { id: "1" }, outcome: "sent" } as const;
test.each<[what: string, page: ReactElement, outcome: string]>([
  ["a claim", <ClaimOutcomePage key="1" componentId="" sentClaim={sent} />, "Success! Your Claim has been Submitted."],
  ["a request for a call", <MeetOurConsultantSuccessView key="2" form="leadGeneration" />, "We will contact you soon"],
])("the outcome of %s is announced", (_what, page, outcome) => {
  render(page, { wrapper: App });
  expect(announced()).toEqual([outcome]);
});

test("the grey area around the panel over the claim history isn't a button", () => {
  render(<FeaturePageStaticOverlayScreen />, { wrapper: App });
  const focusable = screen.root.findAll(({ type, props }) => typeof type === "string" && props.focusable);
  expect(focusable.map(({ props }) => props.accessible)).toEqual([true, true]);
});

describe("content that appears or moves by itself", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test("the chat's speech bubble is announced", () => {
    render(<SpeechPopUp bannerContent={{ content: "Ask me" }} language="en" />);
    expect(announced()).toEqual([]);
    act(() => jest.advanceTimersByTime(1000));
    expect(screen.root.props.accessibilityLiveRegion).toBe("polite");
    expect(announced()).toEqual(isIos ? ["DO YOU KNOW. Ask me"] : []);
  });

  test("a tab announces nothing until the customer opens it", async () => {
    registerScreen("Quiet", () => () => null);
    registerScreen("Page", () => () => (
      <>
        <SpeechPopUp bannerContent={{ content: "Ask me" }} language="en" />
        <Spinner />
      </>
    ));
    render(<NavigationHost />, { wrapper: App });
    const children = ["Quiet", "Page", "Page"].map((name) => ({ children: [{ name }] }));
    await act(async () => void setRoot({ bottomTabs: { id: "BottomTabs", children } }));
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(announced()).toEqual([]);
    await act(async () => mergeOptions("BottomTabs", { bottomTabs: { currentTabIndex: 1 } }));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(announced()).toEqual([...(isIos ? ["DO YOU KNOW. Ask me"] : []), "Loading"]);
  });

  test("the welcome slides pause while a screen reader runs", () => {
    const turn = jest.spyOn(FlatList.prototype, "scrollToOffset").mockImplementation();
    render(<SlideCarousel slides={[{}, {}]} language="en" pictureShare={0.5} />, { wrapper: App });
    act(() => jest.advanceTimersByTime(5000));
    expect(turn).toHaveBeenCalledTimes(1);
    setScreenReader(true);
    act(() => jest.advanceTimersByTime(60_000));
    expect(turn).toHaveBeenCalledTimes(1);
    setScreenReader(false);
  });
});

/** Returns the text that a screen reader says at each of its stops. */
function stops(view: ReactTestInstance | string = screen.root): string[] {
  if (typeof view === "string") return [view];
  const { accessible, "aria-hidden": isHidden, "aria-label": label, accessibilityLabel = label } = view.props;
  const isHost = typeof view.type === "string";
  if (isHost && (isHidden || view.props.accessibilityElementsHidden)) return [];
  if (isHost && accessible && accessibilityLabel) return [accessibilityLabel];
  const within = view.children.flatMap(stops);
  return isHost && (accessible || String(view.type) === "Text") ? [within.join(" ")] : within;
}

test.each<[what: string, part: ReactElement, expected: string[]]>([
  [
    "a list",
    <ActionModal key="1" componentId="" texts={{ numberOfBullets: "1", bullet1: "1. Walk" }} origin="app" />,
    ["1.  Walk"],
  ],
  [
    "a discount",
    <BannerPicture key="2" imgUrl="" deeplink="" bubbleSwitch discountText1="Up to" discountText2="40%" />,
    ["Up to 40%"],
  ],
  ["steps", <TutorialStep key="3" itemList={[{ heading: "Walk", content: "" }]} />, ["Walk"]],
  [
    "a term",
    <TermRow key="4" title="Steps" linkText="Terms" isOn onChange={() => {}} onOpen={() => {}} />,
    ["Steps Terms", "Terms"],
  ],
])("screen readers skip icons and repeated texts: %s", async (_what, part, expected) => {
  render(part, { wrapper: App });
  // Waits for the lookup of cached pictures.
  await act(async () => undefined);
  expect(stops()).toEqual(expected);
});

test("screen readers and keyboards skip what does nothing, and a second button that does the same", () => {
  render(
    <>
      <ChatButton label="Ask Vimo" centre={0.5} onPress={() => undefined} />
      <Avatar username="Chan Tai Man" />
      <ArticleCard title="See All" />
      <UserInfoSection />
    </>,
    { wrapper: App },
  );
  const names = ["Chan Tai Man", "See All"];
  const spoken = (view: ReactTestInstance) => stops(view).join();
  expect(screen.getAllByRole("button").map(spoken)).toEqual(names);
  // On Android, screen readers stop at everything that's focusable.
  const isFocusable = ({ type, props }: ReactTestInstance) => typeof type === "string" && props.focusable;
  expect(screen.root.parent?.findAll(isFocusable).map(spoken)).toEqual(names);
});

test.each<[what: string, page: ReactElement]>([
  ["a permission screen", <RequestPermissionScreen key="1" title="Hello" />],
  ["an introduction", <ImageActionsModal key="2" sections={[{ title: { en: "Hello" } }]} onClose={() => {}} />],
  ["a message that replaces a screen", <SystemPage key="3" screen={{ componentId: "" }} title="Hello" />],
])("%s announces its title, which is a heading", (_what, page) => {
  render(page, { wrapper: App });
  expect(announced()).toEqual(["Hello"]);
  expect(screen.getByRole("heading", { name: "Hello" })).toBeTruthy();
});

test("a form names its required fields, and shows an error only after a mistake", () => {
  render(<LeadFormScreen form="leadGeneration" />, { wrapper: App });
  for (const name of ["Name, required", "Email", "Mobile, required"]) expect(screen.getByLabelText(name)).toBeTruthy();
  expect(screen.queryByText("Email")).toBeNull();
  const texts = () => screen.getAllByText(/^/).map(({ props }) => props.children);
  expect(texts()).not.toContain(" ");
  fireEvent(screen.getByLabelText("Name, required"), "blur");
  expect(texts()).toContain("Please fill your name");
});

test("a step tracker announces that it's connected", () => {
  const source = (isConnected: boolean) => <TrackerDeviceSection image="" title="Garmin" checked={isConnected} />;
  const { rerender } = render(source(false), { wrapper: App });
  rerender(source(true));
  expect(announced()).toEqual(["Garmin is connected"]);
});

describe("an error notice", () => {
  const notice = (onReload: () => unknown = () => undefined) => <Unavailable message="Sorry" onReload={onReload} />;
  const reload = () => act(async () => void fireEvent.press(screen.getByRole("button", { name: "Reload" })));

  test("is announced only on the visible screen, and once for all its parts", async () => {
    registerScreen("Page", () => () => [notice(), notice()].map((each, key) => <View key={String(key)}>{each}</View>));
    render(<NavigationHost />, { wrapper: App });
    const tab = { children: [{ name: "Page" }] };
    await act(async () => void setRoot({ bottomTabs: { id: "BottomTabs", children: [tab, tab, tab] } }));
    await waitFor(() => expect(screen.queryAllByText("Sorry", { includeHiddenElements: true })).toHaveLength(6));
    expect(announced()).toEqual(["Sorry"]);
    await act(async () => mergeOptions("BottomTabs", { bottomTabs: { currentTabIndex: 1 } }));
    await waitFor(() => expect(announced()).toEqual(["Sorry", "Sorry"]));
  });

  test("is announced again after a failed retry, and its button gets the focus back", async () => {
    const focus = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockClear().mockImplementation();
    const { rerender } = render(
      notice(() => new Promise(() => undefined)),
      { wrapper: App },
    );
    await reload();
    rerender(<Spinner />);
    rerender(notice());
    expect(announced()).toEqual(["Sorry", "Sorry"]);
    expect(focus).toHaveBeenCalledTimes(1);
    // This time, the notice stays mounted during the retry.
    await reload();
    await waitFor(() => expect(announced()).toEqual(["Sorry", "Sorry", "Sorry"]));
  });
});

test("with a screen reader, a button turns the offers, and each one is announced", () => {
  const offers = ["Walk", "Run"].map((title) => ({ title, landingUrl: title }));
  const props = { offers, stopAutoplay: false, onPressCard() {}, onIndexChanged() {} };
  render(<PromotionalOfferSwiper {...props} />, { wrapper: App });
  expect(screen.queryByRole("button", { name: /^Next/ })).toBeNull();
  setScreenReader(true);
  fireEvent.press(screen.getByRole("button", { name: "Next, 1 of 2" }));
  expect(announced()).toEqual(["Run"]);
  expect(screen.queryByText("Walk")).toBeNull();
  fireEvent.press(screen.getByRole("button", { name: "Next, 2 of 2" }));
  expect(announced()).toEqual(["Run", "Walk"]);
  setScreenReader(false);
  expect(screen.queryByRole("button", { name: /^Next/ })).toBeNull();
});

test("screen readers can read the introduction's hidden pages", () => {
  render(<IntroPage description={{ en: [{ text: "Welcome" }] }} isShown={false} isNear={false} />);
  expect(screen.queryByText("Welcome")).toBeNull();
  setScreenReader(true);
  expect(screen.getByText("Welcome")).toBeTruthy();
  setScreenReader(false);
});

const name = "Don't miss a beat";
const asked = { componentId: "Pop-up", texts: { titleBoldText: name }, origin: "app" } as const;
test.each<[what: string, dialog: ReactElement]>([
  ["a message", <ActionModal key="1" {...asked} />],
  ["a message that fills the screen", <FullScreenModal key="2" {...asked} />],
  [
    "terms",
    <OverlayCard key="3" id="" title={name} closeLabel="OK" onClosed={() => {}}>
      {null}
    </OverlayCard>,
  ],
  ["the tutorial", <TutorialPopUp key="4" slides={[{ title: name }]} />],
  ["an offer", <MyPrivilegesOfferOverlay key="6" image={{ uri: "" }} messageHtml={name} btnLabel="Show me" />],
  ["a list", <ListDialog key="5" title={name} items={[]} cancel="Cancel" onChoose={() => {}} />],
])("screen readers find a dialog's name only once: %s", (_what, dialog) => {
  render(dialog, { wrapper: App });
  expect([...screen.queryAllByText(name), ...screen.queryAllByLabelText(name, { exact: false })]).toEqual([
    screen.getByRole("heading", { name }),
  ]);
});

test("the focus after a dialog is on the button that opened it, not on the button's text", () => {
  const [text, button] = [{}, {}];
  render(
    <UserActivityView onUse={() => undefined}>
      <JovTouchableOpacity>
        <Text>Offer</Text>
      </JovTouchableOpacity>
    </UserActivityView>,
  );
  fireEvent(screen.getByText("Offer"), "touchStartCapture", { target: text });
  fireEvent.press(screen.getByText("Offer"), { currentTarget: button });
  expect(getScreenReaderFocus()).toBe(button);
});

test("VoiceOver can close a pop-up by its grey area, which is hidden if it closes nothing", () => {
  const close = jest.fn();
  const card = (isGrayAreaClose: string) => (
    <ModalCard texts={{ isGrayAreaClose }} title="Hello" onPressGrayArea={close}>
      <Text>Hello</Text>
    </ModalCard>
  );
  const { rerender } = render(card("true"), { wrapper: App });
  fireEvent(screen.getByRole("button", { name: "Close" }), "accessibilityTap");
  expect(close).toHaveBeenCalledTimes(1);
  rerender(card("false"));
  expect(screen.queryByRole("button")).toBeNull();
});
