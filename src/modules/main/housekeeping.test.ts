import { waitFor } from "@testing-library/react";
import { FETCH_SUPPORT_INFO_SUCCESS, HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { fetchSupportInfoRequest } from "@/framework/system/requests";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { getAvators, getSupportInfo } from "@/framework/system/systemSelectors";
import { calls, simulate } from "@/platform/simulator";
import * as plainStore from "@/platform/storage/plainStore";
import { clearCache } from "@/platform/vendors/content";
import { connectSandbox, simulateFault } from "@/scripts/connectSandbox";
import { settle, signInWithFakeToken } from "@/scripts/simulateServices";
import { setPhotoPlace } from "@/src/modules/vimo-eb/actions/claimActions";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { answer, json, launch, prepare, untilSent } from "./testApp";

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
  await launch();
});
afterEach(() => jest.restoreAllMocks());

test("support content is fetched in each language, and comes from the device while the service is down", async () => {
  store.dispatch(fetchSupportInfoRequest());
  await untilSent(FETCH_SUPPORT_INFO_SUCCESS);
  const { en } = getSupportInfo(store.getState()) ?? {};
  expect(en).toMatchObject({ slices: expect.any(Array) });
  store.dispatch(changeLocale({ lang: "zh", isPrelogin: true }));
  store.dispatch(fetchSupportInfoRequest());
  await untilSent(FETCH_SUPPORT_INFO_SUCCESS, 2);
  expect(getSupportInfo(store.getState())).toEqual({ en, zh: expect.any(Object) });

  await clearCache();
  prepare();
  await connectSandbox();
  await simulateFault({ route: "/content/*", status: 500 });
  await launch();
  store.dispatch(changeLocale({ lang: "en", isPrelogin: true }));
  store.dispatch(fetchSupportInfoRequest());
  await untilSent(FETCH_SUPPORT_INFO_SUCCESS);
  expect(getSupportInfo(store.getState())).toEqual({ en });
});

test("damaged support content on the device is fetched again", async () => {
  plainStore.set("enSupportInfo", '{"slices":[{"fields"');
  store.dispatch(fetchSupportInfoRequest());
  await untilSent(FETCH_SUPPORT_INFO_SUCCESS);
  expect(getSupportInfo(store.getState())?.en).toMatchObject({ slices: expect.any(Array) });
});

test("if Android launches the app again after the camera, the app requests the photo", async () => {
  simulate({ device: { os: "android" } });
  store.dispatch(setPhotoPlace({ claimId: "1", category: "receipt" }));
  await launch();
  await waitFor(() => expect(calls("pickers").map(({ name }) => name)).toEqual(["recoverPicture"]));
});

test.each<[what: string, setting: object, avators: object | null]>([
  ["the configured pictures", { avators: { chatBotIcon: "a" } }, { chatBotIcon: "a" }],
  ["no pictures without a setting", {}, null],
  [
    "the pictures of the content service",
    { pagoraUrl: "https://a.b" },
    { chatBotHomeIcon: "home", chatBotIcon: "other" },
  ],
])("the chat uses %s", async (_what, avators, expected) => {
  const body = { chatbotIconHome: { mobile: { src: "home" } }, chatbotIconOther: { desktop: { src: "other" } } };
  signInWithFakeToken();
  answer(() => json(body));
  store.dispatch(fetchPostLoginConfigSuccess({ avators }));
  store.dispatch({ type: HOME_PAGE_LOADED });
  await settle();
  const stored = getAvators(store.getState());
  expect(stored).toEqual(expected);
});
