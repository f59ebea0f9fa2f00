// Tests the components that wrap native views, with the phones' code: the props that they pass on, and how they handle
// the view's events.
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { VideoView } from "expo-video";
import { createRef } from "react";
import { Image, Keyboard, StyleSheet, View } from "react-native";
import { videoPlayer } from "@/scripts/phone/modules";
import { calls, emit, simulate } from "@/scripts/phone/native";
import { setPageLanguage } from "./device/fonts";
import { DatePicker } from "./dialogs/DatePicker";
import { choose } from "./dialogs/dialogs";
import { Select } from "./dialogs/Select";
import { PanelHost } from "./host/PanelHost";
import { KeyboardScrollView } from "./input/keyboard";
import { SnapList } from "./input/SnapList";
import { Animation, type AnimationHandle } from "./media/Animation";
import { Video } from "./media/Video";
import { YouTubeVideo, type YouTubeVideoHandle } from "./media/YouTubeVideo";
import { HtmlView } from "./webView/HtmlView";
import { type LoadRequest, type PageMessage, WebView, type WebViewHandle } from "./webView/WebView";

const isIos = process.env.EXPO_OS === "ios";

/** Finds a native view by its name. */
const native = (name: string) => screen.UNSAFE_getByType(name as never);
const hasNative = (name: string) => screen.UNSAFE_queryAllByType(name as never).length > 0;

const raise = (view: string, event: string, nativeEvent: object) =>
  act(async () => native(view).props[event]({ nativeEvent, persist() {}, isDefaultPrevented: () => false }));

/** Resolves with true if the app lets the web view load `url`. */
async function mayLoad(url: string, navigationType = "click"): Promise<unknown> {
  const request = { url, navigationType, isTopFrame: true, lockIdentifier: 7 };
  await raise("RNCWebView", "onShouldStartLoadWithRequest", request);
  return calls("RNCWebViewModule.shouldStartLoadWithLockIdentifier").at(-1)?.[1];
}

const START = "https://www.jov.example/a";

describe("web view", () => {
  test("the app is asked about each address, and none is passed to the system", async () => {
    const asked: LoadRequest[] = [];
    const onShouldStart = (request: LoadRequest) => asked.push(request) > 0 && request.url.startsWith("https:");
    render(<WebView source={{ uri: START }} onShouldStart={onShouldStart} />);
    expect(native("RNCWebView").props.newSource.uri).toBe(START);
    // Android doesn't ask about the first address, so the component does it itself.
    expect(asked.map(({ url }) => url)).toEqual(isIos ? [] : [START]);
    expect(await mayLoad("https://b.example", "formresubmit")).toBe(true);
    expect(asked.at(-1)).toMatchObject({ url: "https://b.example", navigationType: "formsubmit" });
    expect([await mayLoad("vivuzizersit://home"), await mayLoad("tel:+852")]).toEqual([false, false]);
    expect(calls().filter(([name]) => /openURL/i.test(name))).toEqual([]);
  });

  test("a refused address never reaches Android's web view", () => {
    render(<WebView source={{ uri: START }} onShouldStart={() => false} />);
    expect(hasNative("RNCWebView")).toBe(isIos);
  });

  test("a POST request has headers on iOS, where the system can send them", () => {
    const source = { uri: START, method: "POST", body: "a=1", headers: { apikey: "1" } };
    render(<WebView source={source} />);
    const { headers, ...sent } = native("RNCWebView").props.newSource;
    expect(sent).toEqual({ uri: START, method: "POST", body: "a=1" });
    expect(headers).toEqual(isIos ? [{ name: "apikey", value: "1" }] : undefined);
  });

  test("a page that changes its own history neither starts nor ends a load", async () => {
    const events: string[] = [];
    const logEvent = (name: string) => () => events.push(name);
    render(
      <WebView
        source={{ uri: START }}
        onLoadStart={logEvent("start")}
        onLoad={logEvent("load")}
        onLoadEnd={logEvent("end")}
        onNavigationState={({ url }) => events.push(url)}
      />,
    );
    await raise("RNCWebView", "onLoadingStart", { url: START, loading: true });
    // iOS: the event at the end of a load has a navigation type, too.
    const navigationType = isIos ? "other" : undefined;
    await raise("RNCWebView", "onLoadingFinish", { url: START, loading: false, navigationType });
    expect(events.splice(0)).toEqual(["start", START, "load", "end", START]);

    const moved = { url: `${START}#b`, loading: false, navigationType };
    await raise("RNCWebView", isIos ? "onLoadingFinish" : "onLoadingStart", moved);
    expect(events).toEqual([`${START}#b`]);
  });

  test("iOS: pages and texts slow down after a swipe as lists do", () => {
    if (!isIos) return;
    for (const page of [<WebView key="1" source={{ uri: START }} />, <HtmlView key="2" html="Hello" fill />]) {
      render(page);
      expect(native("RNCWebView").props.decelerationRate).toBe(0.998);
    }
  });

  test("messages, errors and the end of the process are reported", async () => {
    const events: unknown[] = [];
    render(
      <WebView
        source={{ uri: START }}
        onMessage={(message: PageMessage) => events.push(message)}
        onError={({ url }) => events.push(url)}
        onTerminated={() => events.push("terminated")}
      />,
    );
    const message = { data: "{}", url: START, canGoBack: true };
    await raise("RNCWebView", "onMessage", { ...message, title: "A" });
    await raise("RNCWebView", isIos ? "onContentProcessDidTerminate" : "onRenderProcessGone", { url: START });
    await raise("RNCWebView", "onLoadingError", { url: START, code: -6, description: "net::ERR_CONNECTION_REFUSED" });
    expect(events).toEqual([message, "terminated", START]);
  });

  test("the app can run scripts while there is a page, and stop it from scrolling", async () => {
    const page = createRef<WebViewHandle>();
    const { unmount } = render(<WebView ref={page} source={{ uri: START }} scrollEnabled={false} />);
    await raise("RNCWebView", "onLoadingFinish", { url: START });
    // Android ignores `scrollEnabled`, so the component runs a script instead.
    expect([native("RNCWebView").props.scrollEnabled, calls("RNCWebView.injectJavaScript").length > 0]).toEqual([
      false,
      !isIos,
    ]);
    const handle = page.current;
    handle?.run("go()");
    expect(calls().at(-1)).toEqual(["RNCWebView.injectJavaScript", "go()"]);
    unmount();
    expect(() => handle?.run("go()")).toThrow("There is no page.");
  });
});

test("configured HTML can't run scripts, reports its height, and asks about links", async () => {
  const onLink = jest.fn(({ url }: { url: string }) => url.endsWith("/stay"));
  render(<HtmlView html="<script>steal()</script><a href='/stay'>Stay</a>" onLink={onLink} />);
  const { newSource, injectedJavaScript } = native("RNCWebView").props;
  expect(newSource.html).toMatch(
    /^<!doctype html><meta http-equiv="Content-Security-Policy" content="default-src 'none'/,
  );
  expect(injectedJavaScript).toContain("ResizeObserver");
  // The style sheet comes last: browsers draw nothing that follows a style sheet until it has loaded.
  expect(newSource.html).toMatch(/Stay<\/a><link rel="stylesheet" href="[^"]+">$/);

  const post = (report: unknown) =>
    raise("RNCWebView", "onMessage", { data: JSON.stringify(report), url: "about:blank" });
  await post({ height: 321 });
  await post(null);
  expect(screen.root).toHaveStyle({ height: 321 });

  // Android can't draw a software layer that is larger than the screen.
  const layer = () => native("RNCWebView").props.androidLayerType;
  const small = layer();
  await post({ height: 5000 });
  expect([small, layer()]).toEqual(["software", "none"]);

  await post({ url: "https://a.example/go", innerHtml: "Go" });
  expect([await mayLoad("https://a.example/go"), calls("RNCWebView.injectJavaScript")]).toEqual([false, []]);
  await post({ url: "https://a.example/stay", innerHtml: "Stay" });
  expect(calls("RNCWebView.injectJavaScript")).toHaveLength(1);
  const before = native("RNCWebView");
  await raise("RNCWebView", isIos ? "onContentProcessDidTerminate" : "onRenderProcessGone", {});
  expect(native("RNCWebView")).not.toBe(before);

  onLink.mockClear();
  expect([await mayLoad("https://a.example/stay"), await mayLoad("javascript:steal()")]).toEqual([true, false]);
  expect(onLink).not.toHaveBeenCalled();
});

test("Android shows configured HTML before its fonts and pictures have loaded", async () => {
  if (isIos) return;
  render(<HtmlView html="<p>Hello</p><img src='https://slow.example/a.png'>" />);
  let height = 0;
  const documentElement = { getBoundingClientRect: () => ({ height }) };
  const addEventListener = jest.fn();
  const posted: string[] = [];
  const page = {
    document: { documentElement, addEventListener },
    window: { ReactNativeWebView: { postMessage: (data: string) => posted.push(data) } },
    ResizeObserver: class {
      observe() {}
    },
  };
  const load = async () => {
    await raise("RNCWebView", "onLoadingProgress", { url: "about:blank", progress: 0.5 });
    new Function(...Object.keys(page), String(calls("RNCWebView.injectJavaScript").at(-1)?.[1]))(
      ...Object.values(page),
    );
    await raise("RNCWebView", "onMessage", { data: posted.pop(), url: "about:blank" });
    return StyleSheet.flatten(screen.root.props.style).height;
  };
  const halfRead = await load();
  height = 300;
  expect([halfRead, await load(), addEventListener.mock.calls.length]).toEqual([1, 300, 1]);
});

test("an animation's file name may contain any characters", () => {
  const animation = createRef<AnimationHandle>();
  render(<Animation ref={animation} source={{ uri: "file:///cache/%E5%8B%95%20a.json" }} />);
  const { sourceURL } = native("LottieAnimationView").props;
  expect(sourceURL).toBe(isIos ? "file:///cache/%E5%8B%95%20a.json" : "/cache/動 a.json");
  animation.current?.play();
  expect(calls().at(-1)).toEqual(["LottieAnimationView.play", -1, -1]);
});

describe("videos", () => {
  const button = (name: string) => screen.getByRole("button", { name });
  const posters = () => screen.UNSAFE_queryAllByType(Image);

  test("a press plays, pauses and replays a video, and loads it again if it has failed", async () => {
    const onStart = jest.fn();
    render(<Video url="https://a.example/a.mp4" poster="https://a.example/a.jpg" onStart={onStart} />);
    const player = videoPlayer();
    if (!player) throw new Error("There is no player");
    expect(player.source).toEqual({ uri: "https://a.example/a.mp4" });
    expect(posters()).toHaveLength(1);
    expect(onStart).not.toHaveBeenCalled();

    fireEvent.press(button("Play"));
    await waitFor(() => button("Pause"));
    expect(posters()).toHaveLength(0);
    fireEvent.press(button("Pause"));
    player.currentTime = player.duration;
    fireEvent.press(button("Play"));
    await waitFor(() => button("Pause"));
    expect(player.currentTime).toBe(0);

    fireEvent.press(button("Pause"));
    player.status = "error";
    fireEvent.press(button("Play"));
    await waitFor(() => button("Pause"));
    expect(player.status).toBe("readyToPlay");
    expect(onStart).toHaveBeenCalledTimes(1);
  });

  test("a video in full screen has the system's controls, with which the customer can leave it", () => {
    render(<Video url="https://a.example/a.mp4" />);
    const hasButtons = () => screen.UNSAFE_getByType(VideoView).props.nativeControls;
    expect(hasButtons()).toBe(false);
    fireEvent(screen.UNSAFE_getByType(VideoView), "fullscreenEnter");
    expect(hasButtons()).toBe(true);
    fireEvent(screen.UNSAFE_getByType(VideoView), "fullscreenExit");
    expect(hasButtons()).toBe(false);
  });

  test("onWatch is called only while a video plays in full screen", () => {
    const onWatch = jest.fn();
    render(<Video url="https://a.example/a.mp4" onWatch={onWatch} />);
    const watched = (step: () => void) => {
      onWatch.mockClear();
      step();
      act(() => videoPlayer()?.tick());
      return onWatch.mock.calls.length;
    };
    const fill = (event: string) => fireEvent(screen.UNSAFE_getByType(VideoView), event);
    expect(watched(() => fill("fullscreenEnter"))).toBe(0);
    expect(watched(() => fireEvent.press(button("Play")))).toBe(1);
    expect(watched(() => fill("fullscreenExit"))).toBe(0);
    expect(watched(() => fill("fullscreenEnter"))).toBe(1);
    expect(watched(() => screen.unmount())).toBe(0);
  });

  test("YouTube's player gets a harmless id, and reports its states and position", async () => {
    const [handle, onState] = [createRef<YouTubeVideoHandle>(), jest.fn()];
    render(<YouTubeVideo ref={handle} videoId="aB-1_2'+steal()" play onState={onState} />);
    const { newSource } = native("RNCWebView").props;
    expect(newSource.baseUrl).toBe("https://hk.jov.vimo.sit");
    expect(newSource.html).toContain("videoId: 'aB-1_2steal'");
    const post = (eventType: string, data?: unknown) =>
      raise("RNCWebView", "onMessage", { data: JSON.stringify({ eventType, data }) });

    await post("playerReady");
    expect(calls("RNCWebView.postMessage").map(([, message]) => JSON.parse(String(message)).eventName)).toContain(
      "playVideo",
    );
    // 5 means that a video is ready. `onState` doesn't report it.
    for (const state of [5, -1, 3, 1, 2, 0]) await post("playerStateChange", state);
    expect(onState.mock.calls.flat()).toEqual(["unstarted", "buffering", "playing", "paused", "ended"]);

    const time = handle.current?.currentTime();
    await post("getCurrentTime", 12.5);
    expect(await time).toBe(12.5);
  });

  test("YouTube's player is created again when the system has ended its process", async () => {
    const onState = jest.fn();
    render(<YouTubeVideo videoId="abc" play onState={onState} />);
    const before = native("RNCWebView");
    await raise("RNCWebView", isIos ? "onContentProcessDidTerminate" : "onRenderProcessGone", {});
    expect(native("RNCWebView")).not.toBe(before);
    expect(onState).toHaveBeenCalledWith("paused");
  });
});

const lying = { insets: { top: 0, right: 47, bottom: 21, left: 47 }, frame: { x: 0, y: 0, width: 844, height: 390 } };

test.each([
  ["in landscape", lying],
  ["before Android has opened its window", null],
])("after a start %s, the upright phone's insets are used", (_when, initialWindowMetrics) => {
  const standing = {
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
    frame: { x: 0, y: 0, width: 390, height: 844 },
  };
  simulate({ "RNCSafeAreaContext.getConstants": () => ({ initialWindowMetrics }) });
  jest.isolateModules(() => {
    const library: typeof import("@testing-library/react-native/pure") = require("@testing-library/react-native/pure");
    const { initialInsets, statusBarHeight, WindowProvider }: typeof import("./device/os") = require("./device/os");
    const { root } = library.render(<WindowProvider>{null}</WindowProvider>);
    for (const nativeEvent of [standing, lying]) library.fireEvent(root, "insetsChange", { nativeEvent });
    expect(initialInsets()).toEqual(standing.insets);
    expect(statusBarHeight()).toBe(standing.insets.top);
  });
});

test("a list reports the item on which it rests", () => {
  const onRest = jest.fn();
  render(
    <SnapList pitch={100} horizontal onRest={onRest}>
      {["a", "b", "c"].map((key) => (
        <View key={key} />
      ))}
    </SnapList>,
  );
  const sizes = { contentSize: { width: 300 }, layoutMeasurement: { width: 150 } };
  for (const x of [100, 150]) {
    fireEvent(native("RCTScrollView"), "momentumScrollEnd", { nativeEvent: { contentOffset: { x }, ...sizes } });
  }
  // At 150 the list can't scroll further, so it rests on the last item, even though that one isn't at the start.
  expect(onRest.mock.calls).toEqual([[1], [2]]);
});

test("a form makes room for the keyboard", async () => {
  render(<KeyboardScrollView />);
  if (isIos) {
    // iOS does this by itself.
    expect(native("RCTScrollView").props.automaticallyAdjustKeyboardInsets).toBe(true);
    return;
  }
  const measure = jest.spyOn(View.prototype as never, "measure" as never);
  let height = 700;
  measure.mockImplementation(((done: (...frame: number[]) => void) => done(0, 0, 390, height, 0, 80)) as never);
  const isRaisedBy = (padding: number) => expect(screen.root).toHaveStyle({ paddingBottom: padding });
  await act(async () => emit("keyboardDidShow", { endCoordinates: { screenY: 500, height: 344 } }));
  isRaisedBy(280);
  // The tab bar below the form disappears.
  height = 764;
  fireEvent(screen.root, "layout");
  isRaisedBy(344);
  // For passwords, the keyboard has another row.
  await act(async () => emit("keyboardDidShow", { endCoordinates: { screenY: 450, height: 394 } }));
  isRaisedBy(394);
  await act(async () => emit("keyboardDidHide"));
  isRaisedBy(0);
  // The app is in the lower half of a split screen.
  simulate({ "Keyboard.getWindowTop": () => 844 });
  await act(async () => emit("keyboardDidShow", { endCoordinates: { screenY: 1344, height: 344 } }));
  isRaisedBy(344);
});

describe("choices", () => {
  test("a date is confirmed or cancelled", async () => {
    const [first, last] = [new Date(2026, 11, 1), new Date(2026, 11, 23)];
    const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
    const picker = (visible: boolean) => (
      <>
        <DatePicker
          {...{ visible, onConfirm, onCancel }}
          label="Date of visit"
          value={last}
          min={first}
          max={last}
          confirm="Confirm"
          cancel="Cancel"
        />
        <PanelHost />
      </>
    );
    if (!isIos) {
      const answer = { action: "dateSetAction", timestamp: first.getTime() };
      simulate({ "RNCDatePicker.open": answer });
      const { rerender } = render(picker(true));
      await waitFor(() => expect(onConfirm).toHaveBeenCalledWith(first));
      const limits = { value: last.getTime(), minimumDate: first.getTime(), maximumDate: last.getTime() };
      expect(calls("RNCDatePicker.open")).toEqual([["RNCDatePicker.open", expect.objectContaining(limits)]]);
      rerender(picker(false));
      simulate({ "RNCDatePicker.open": { action: "dismissedAction" } });
      rerender(picker(true));
      await waitFor(() => expect(onCancel).toHaveBeenCalledTimes(1));
      return;
    }
    setPageLanguage("zh");
    render(picker(true));
    setPageLanguage("en");
    const wheels = screen.UNSAFE_getByProps({ maximumDate: last, display: "spinner" });
    expect(wheels.props.locale).toBe("zh-Hant-HK");
    await act(async () => wheels.props.onValueChange({}, first));
    expect(onConfirm).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole("button", { name: "Confirm" }));
    fireEvent.press(screen.getByRole("button", { name: "Cancel" }));
    expect([onConfirm.mock.calls, onCancel.mock.calls]).toEqual([[[first]], [[]]]);
  });

  const items = [
    { label: "Hong Kong", value: "hk" },
    { label: "Macau", value: "mo" },
  ];

  test("the system's picker only reports changes", async () => {
    const [onChange, onDone] = [jest.fn(), jest.fn()];
    render(
      <>
        <Select items={items} value="hk" onChange={onChange} onDone={onDone} doneText="Done" />
        <PanelHost />
      </>,
    );
    if (isIos) fireEvent.press(screen.getByRole("button", { name: "Hong Kong" }));
    const picker = screen.UNSAFE_getByProps({ selectedValue: "hk" });
    await act(async () => picker.props.onValueChange("hk"));
    await act(async () => picker.props.onValueChange("mo"));
    expect(onChange.mock.calls).toEqual([["mo"]]);
    if (isIos) fireEvent.press(screen.getByRole("button", { name: "Done" }));
    expect(onDone).toHaveBeenCalledTimes(isIos ? 1 : 0);
  });

  test("iOS: the keyboard closes when a picker opens, which it would cover", () => {
    if (!isIos) return;
    const dismiss = jest.spyOn(Keyboard, "dismiss");
    const day = {
      label: "Day",
      value: new Date(),
      confirm: "Confirm",
      cancel: "Cancel",
      onConfirm() {},
      onCancel() {},
    };
    const fields = (visible: boolean) => (
      <>
        <Select items={items} value="hk" doneText="Done" />
        <DatePicker {...day} visible={visible} />
        <PanelHost />
      </>
    );
    const { rerender } = render(fields(false));
    expect(dismiss).toHaveBeenCalledTimes(0);
    fireEvent.press(screen.getByRole("button", { name: "Hong Kong" }));
    expect(dismiss).toHaveBeenCalledTimes(1);
    rerender(fields(true));
    expect(dismiss).toHaveBeenCalledTimes(2);
  });

  test("iOS: a wheel that is still turning has a second to report its value", async () => {
    if (!isIos) return;
    jest.useFakeTimers();
    const [first, last] = [new Date(2026, 11, 1), new Date(2026, 11, 23)];
    const events: unknown[] = [];
    const logEvent = (what: unknown) => events.push(what);
    const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    const day = {
      label: "Day",
      value: first,
      confirm: "Confirm",
      cancel: "Cancel",
      onConfirm: logEvent,
      onCancel() {},
    };
    const fields = (visible: boolean) => (
      <>
        <Select items={items} value="hk" onChange={logEvent} onDone={() => logEvent("done")} doneText="Done" />
        <DatePicker {...day} visible={visible} />
        <PanelHost />
      </>
    );

    const { rerender } = render(fields(false));
    press("Hong Kong");
    const wheel = screen.UNSAFE_getByProps({ selectedValue: "hk" });
    fireEvent(wheel, "touchEnd");
    press("Done");
    expect(events).toEqual([]);
    await act(async () => wheel.props.onValueChange("mo"));
    await pass(0);
    expect(events.splice(0)).toEqual(["mo", "done"]);

    rerender(fields(true));
    const wheels = screen.UNSAFE_getByProps({ display: "spinner" });
    fireEvent(wheels, "touchEnd");
    press("Confirm");
    await pass(900);
    expect(events).toEqual([]);
    await pass(100);
    expect(events).toEqual([first]);
    // `onValueChange` shows that the wheel has stopped, so "Confirm" doesn't wait.
    fireEvent(wheels, "touchEnd");
    await act(async () => wheels.props.onValueChange({}, last));
    press("Confirm");
    expect(events).toEqual([first, last]);
    jest.useRealTimers();
  });

  test("Android: screen readers find the system's picker, and read the chosen item once", () => {
    if (isIos) return;
    render(<Select aria-label="Region" items={items} value="hk" doneText="Done" />);
    const { accessibilityLabel, style } = screen.UNSAFE_getByProps({ selectedValue: "hk" }).props;
    expect(accessibilityLabel).toBe("Region, Hong Kong");
    // Screen readers skip views that are completely transparent.
    expect(StyleSheet.flatten(style).opacity).toBeGreaterThan(0);
    expect(screen.queryByText("Hong Kong")).toBeNull();
  });

  test("Android: a list of choices returns the pressed item, or null", async () => {
    // iOS shows the system's own action sheet.
    if (isIos) return;
    render(<PanelHost />);
    const ask = () => choose({ items: items.map(({ label, value }) => ({ label, id: value })), cancel: "Cancel" });
    for (const [press, answer] of [
      ["Macau", "mo"],
      ["Cancel", null],
    ]) {
      let chosen: Promise<unknown> | undefined;
      act(() => {
        chosen = ask();
      });
      fireEvent.press(screen.getByRole("button", { name: press ?? "" }));
      expect(await chosen).toBe(answer);
    }
  });
});
