import { APP_INIT_DONE, PASSCODE_PASSED, SIGN_OUT, SIGN_OUT_COMPLETED } from "../actionTypes";
import { fetchSystemStatusFailure, fetchSystemStatusSuccess } from "./appActions";
import { SystemInitialState } from "./initialStates";
import * as bubble from "./speechBubbleActions";
import * as app from "./stateActions";
import { setAvators, setIsAutoRedirecting, updateSystemIsConnected } from "./systemActions";
import { systemReducer } from "./systemReducer";
import type { SystemState } from "./types";

type Action = Parameters<typeof systemReducer>[1];
const after = (actions: Action[], from: SystemState = SystemInitialState) => actions.reduce(systemReducer, from);

test("a sign-out resets everything apart from the finished initialisation", () => {
  const session = after([
    { type: APP_INIT_DONE },
    { type: PASSCODE_PASSED },
    updateSystemIsConnected(false),
    app.fetchPostLoginConfigSuccess({ consumerLogin: { lobs: ["DOD"] } }),
    app.setQueueItServicePass({ token: "t" }),
    setAvators({ chatBotIcon: "a" }),
  ]);
  const signedOut = after([{ type: SIGN_OUT }], session);
  expect(signedOut).toEqual({ ...SystemInitialState, isSigningOut: true, appInit: true });
  expect(after([{ type: SIGN_OUT_COMPLETED }], signedOut).isSigningOut).toBe(false);
});

test("an unchanged system status keeps the configuration object and clears the error", () => {
  const reply = { appVersion: { statusCode: "OK", title: { en: "New" } }, systemStatus: { status: "UP" } };
  const before = after([
    app.fetchPreLoginConfigSuccess({ ...structuredClone(reply), moduleConfig: { version: "1" } }),
    fetchSystemStatusFailure({ error: "down" }),
  ]);
  expect(before.systemStatusError).toEqual({ error: "down" });

  const same = after([fetchSystemStatusSuccess(structuredClone(reply))], before);
  expect(same.preLoginConfig).toBe(before.preLoginConfig);
  expect(same.systemStatusError).toEqual({});
  expect(after([fetchSystemStatusSuccess(structuredClone(reply))], same)).toBe(same);

  const maintenance = after([fetchSystemStatusSuccess({ systemStatus: { status: "MAINTENANCE" } })], same);
  expect(maintenance.preLoginConfig).toEqual({
    moduleConfig: { version: "1" },
    systemStatus: { status: "MAINTENANCE" },
  });
});

test("the tabs are in the order of the customer's configuration", () => {
  const modules = {
    z: { ui: { bottomTab: { screens: ["home", "more"] } } },
    none: null,
    empty: { ui: { bottomTab: { screens: [] } } },
    a: { ui: { bottomTab: { home: { screens: ["hub"] } } } },
    b: { ui: { bottomTab: { screens: ["web"] } } },
  };
  const { tabs } = after([app.fetchPostLoginConfigSuccess({ moduleConfig: { modules } })]);
  expect(tabs).toEqual({ home: { a: ["hub"] }, other: { z: ["home", "more"], b: ["web"] } });
  expect(Object.keys(tabs.other)).toEqual(["z", "b"]);
});

test("a speech bubble is closed once", () => {
  const close = (sbId: string, closeTime: number) => bubble.updateClosedSpeechBubble({ sbObj: { sbId, closeTime } });
  const state = after([close("a", 1), close("b", 2), close("a", 3)]);
  expect(state.closedSpeechBubbleCustState.closedSpeechBubble).toEqual([
    { sbId: "a", closeTime: 1 },
    { sbId: "b", closeTime: 2 },
  ]);
});

test("closed bubbles only count as fetched if the response has a value", () => {
  const fetched = (payload?: object | null) => bubble.fetchClosedSpeechBubbleCustStateSuccess(payload);
  expect(after([fetched({})]).fetchedClosedSpeechBubbleCustState).toBe(true);
  expect(after([fetched({}), fetched(null)]).fetchedClosedSpeechBubbleCustState).toBe(false);
});

test("an empty list replaces the bubbles, and an empty payload replaces the empty list", () => {
  expect(after([bubble.fetchSpeechBubbleSuccess([])])).toBe(SystemInitialState);
  const shown = after([bubble.fetchSpeechBubbleSuccess([{ pageID: "home" }])]);
  expect(shown.speechBubbleList).toHaveLength(1);
  expect(after([bubble.fetchSpeechBubbleSuccess([])], shown).speechBubbleList).toEqual([]);
});

test("only the value true sets a loading flag", () => {
  expect(after([setIsAutoRedirecting("true" as unknown as boolean)]).isAutoRedirecting).toBe(false);
  expect(after([setIsAutoRedirecting(true)]).isAutoRedirecting).toBe(true);
});

test("the waiting room's token is accepted under both names", () => {
  expect(after([app.setQueueItServicePass({ queueItToken: "a" })]).queueItServiceToken).toBe("a");
  expect(after([app.setQueueItCampaignPass({ token: "b" })]).queueItCampaignToken).toBe("b");
  expect(after([app.setQueueItServicePass({ token: "a" }), app.setQueueItServicePass()]).queueItServiceToken).toBe("");
});
