import { cleanup, fireEvent, screen } from "@testing-library/react";
import { APP_START, SIGN_OUT_START } from "@/framework/actionTypes";
import { setModuleList } from "@/framework/loadModules";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { startAppFailure } from "@/framework/system/stateActions";
import { setDestination } from "@/framework/system/systemActions";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { calls, emit, simulate } from "@/platform/simulator";
import { countSent, play, prepare, sent, show } from "@/src/modules/main/testPhone";
import { registerPersistedReducer as registerLogin } from "@/src/modules/vimo-login/persistedReducer";
import { failureScreenBinding } from "./FailureScreen";

beforeEach(() => {
  prepare();
  registerLogin();
  reducerRegistry.replaceReducers();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const signIn = () => {
  const token = { token: "a.b.c", expiresIn: 900, refreshToken: "r", refreshTokenExpiresIn: 900, fetchTime: "" };
  store.dispatch(fetchAccessTokenSuccess(token));
};

test("a double press on Retry starts the app once, and each return to the app starts it again", async () => {
  await show(failureScreenBinding);
  const retry = screen.getByText("重試 Retry");
  fireEvent.click(retry);
  fireEvent.click(retry);
  expect(countSent(APP_START)).toBe(1);
  await play(() => {
    emit({ type: "appState", state: "background" });
    emit({ type: "appState", state: "active" });
  });
  expect(countSent(APP_START)).toBe(2);
});

test("a signed-in customer can sign out, whichever features are loaded", async () => {
  const signOut = () => screen.queryByText("登出 Sign Out");
  await show(failureScreenBinding);
  expect(signOut()).toBeNull();
  await play(signIn);
  fireEvent.click(signOut() as Element);
  expect(countSent(SIGN_OUT_START)).toBe(1);
});

test.each([
  ["stays", 1, 0],
  ["leaves", 0, 1],
])("a customer who would lose something by the sign-out is asked first, and %s", async (_what, answer, times) => {
  setModuleList(new Map([["a", { load: () => ({}), signOutWarning: () => "Your letter goes." }]]));
  simulate({ dialogs: { alert: answer } });
  signIn();
  await show(failureScreenBinding);
  await play(() => fireEvent.click(screen.getByText("登出 Sign Out")));
  const message = "Would you like to sign out?\n\nYour letter goes.";
  expect(calls("dialogs").map(({ args }) => args[0])).toEqual([expect.objectContaining({ message })]);
  expect(countSent(SIGN_OUT_START)).toBe(times);
});

test("Retry asks for the PIN at once if a link was waiting for it", async () => {
  signIn();
  store.dispatch(setDestination({ destination: { target: "vivuzizersit://sample/act", mode: "passcode" } }));
  await show(failureScreenBinding);
  await play(() => fireEvent.click(screen.getByText("重試 Retry")));
  expect(sent).toContainEqual({ type: APP_START, payload: { asksForPasscode: true } });
});

test("the eleventh tap on the picture shows the error, for the support team", async () => {
  store.dispatch(startAppFailure({ error: { status: 500, message: "first line\nsecond line" } }));
  await show(failureScreenBinding);
  const touch = () => fireEvent.click(screen.getByTestId("error-picture"));
  for (let touches = 0; touches < 10; touches += 1) touch();
  expect(screen.queryByText(/network issue/)).not.toBeNull();
  touch();
  expect(screen.getByText(/START_APP_FAILURE/).textContent).toContain("first line\nsecond line");
});
