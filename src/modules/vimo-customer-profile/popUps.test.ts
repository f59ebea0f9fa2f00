// Tests the pop-ups about the customer's details: which ones are shown, and how the app counts them.
import { HOME_PAGE_LOADED, SIGN_OUT_START } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { homePagePopUpRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { settle, simulateServices } from "@/scripts/simulateServices";
import { showModalSuccess } from "@/src/modules/vimo-modal/actions/deepLinkActions";
import {
  fetchReadStateFailure,
  fetchReadStateRequest,
  fetchReadStateSuccess,
  REFRESH_READ_STATE_REQUEST,
  UPDATE_READ_STATE_REQUEST,
} from "@/src/shared/customer/actions/readStateActions";
import { getReadState } from "@/src/shared/customer/selectors";
import { moduleList } from "../moduleList";
import * as actions from "./actions/modalActions";
import { modalSaga } from "./sagas/modalSaga";

const REMINDER = "profileUpdateReminderPopup";
const popUp = (journeyName?: string) => ({ host: "vimo-modal", pathname: "/showModal", query: { journeyName } });
const templates = {
  insuredLoginInvitation: popUp("insured"),
  eRegistrationHomePopup: popUp("registration"),
  [REMINDER]: popUp(REMINDER),
};

/** The home feature's data. `seen` is null after a failed read, and missing before the first one. */
let home: { seen?: readonly object[] | null; flag?: "Y" | "N" };
const features = () => ({ readState: home.seen ? { features: home.seen } : {}, readStateIsLoaded: "seen" in home });
const customer = () => ({ customer: { insuredPopUpFlag: home.flag, ecommEligibleFlag: home.flag } });

const sent: { type: string; payload?: unknown }[] = [];
const send = (action: { type: string }) => store.dispatch(action);
function read(seen: readonly object[] | null): void {
  home = { ...home, seen };
  send(seen ? fetchReadStateSuccess() : fetchReadStateFailure());
}
/** Returns the read states that the app has asked to store, one for each request. */
const counted = () =>
  sent
    .filter(({ type }) => type === UPDATE_READ_STATE_REQUEST)
    .map(({ payload }) => (payload as { newReadStateFeatures: unknown }).newReadStateFeatures);

function start(modals: object = templates): void {
  resetForTests();
  home = {};
  sent.length = 0;
  reducerRegistry.register("vimo-home-revamp", "features", features);
  reducerRegistry.register("vimo-home-revamp", "customer", customer);
  reducerRegistry.register("vimo-modal", "config", () => ({ modals }));
  reducerRegistry.replaceReducers();
  for (const name of ["insured", "registration"]) homePagePopUpRegistry.register(name, 1);
  const { dispatch } = store;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push(action);
    return dispatch(action);
  });
  sagaRegistry.register("vimo-customer-profile", "modal", modalSaga);
}
afterEach(() => jest.restoreAllMocks());

/** Returns "undecided" while the pop-up waits for data. */
const outcome = (name: string) => {
  const journey = homePagePopUpRegistry.popUpModules.find(({ moduleName }) => moduleName === name);
  if (journey?.isJourneyEnded) return "ended";
  return journey?.isFetchDataCompleted ? "shown" : "undecided";
};

const once = (id: string) => ({ id, clickCount: 1 });

test.each<[what: string, flag: "Y" | "N" | undefined, seen: object[] | null, expected: string[]]>([
  ["new ones show", "Y", [], ["shown", "shown"]],
  ["those that were seen don't show", "Y", [once("insured"), once("registration")], ["ended", "ended"]],
  ["those for other customers don't show", "N", [], ["ended", "ended"]],
  ["none show without the customer's record", undefined, [], ["ended", "ended"]],
  ["all show if the read state is unknown", "Y", null, ["shown", "shown"]],
])("invitations: %s", (_what, flag, seen, expected) => {
  start();
  send({ type: HOME_PAGE_LOADED });
  // The customer's record arrives with the home screen.
  home.flag = flag;
  expect(["insured", "registration"].map(outcome)).toEqual(["undecided", "undecided"]);
  read(seen);
  expect(["insured", "registration"].map(outcome)).toEqual(expected);
  expect(counted()).toEqual([]);
});

test("only the invitation to register counts as seen when it opens", () => {
  start();
  read([]);
  for (const journeyName of ["insured", "registration"]) send(showModalSuccess({ journeyName }));
  expect(counted()).toEqual([[once("registration")]]);
});

test("pop-ups without a configured journey don't change", () => {
  start({ eRegistrationHomePopup: popUp() });
  read([]);
  send({ type: HOME_PAGE_LOADED });
  expect(["insured", "registration"].map(outcome)).toEqual(["undecided", "undecided"]);
});

test("a sign-out cancels the last customer's invitations", () => {
  start();
  home.flag = "Y";
  send({ type: HOME_PAGE_LOADED });
  send({ type: SIGN_OUT_START });
  read([]);
  expect(outcome("registration")).toBe("undecided");
  expect(counted()).toEqual([]);
});

test.each([
  [true, 0, 1],
  [true, 1, 1],
  [true, 2, 0],
  [false, 0, 0],
])(
  "the reminder: contact details can be changed: %j, seen %i times → opens %i times",
  (isValid, clickCount, opened) => {
    start();
    send(actions.showProfileUpdateReminderPopup({ isValid }));
    expect(calls("links")).toHaveLength(0);
    read(clickCount ? [{ id: REMINDER, clickCount }] : []);
    expect(calls("links").map(({ args }) => args[0])).toEqual(
      Array(opened).fill(`vivuzizersit://vimo-modal/showModal?journeyName=${REMINDER}`),
    );
  },
);

test.each([
  ["INSURED_MODAL_NOT_SHOW_AGAIN", undefined, [once("insured")], 0],
  ["POPUP_NOT_SHOW_AGAIN", REMINDER, [{ id: REMINDER, clickCount: 4 }], 0],
  ["POPUP_INCREASE_CLICK_COUNT", REMINDER, [{ id: REMINDER, clickCount: 4 }], 1],
  ["POPUP_INCREASE_CLICK_COUNT", undefined, undefined, 0],
])("%s stores the right counts for the pop-up %s", (name, journeyName, expected, reads) => {
  start();
  const seen = { id: REMINDER, clickCount: 3 };
  read([seen]);
  store.dispatch({ type: `app/vimo-customer-profile/actions/modalAction/${name}`, payload: { journeyName } });
  const all = name.startsWith("INSURED") ? [seen, ...(expected ?? [])] : expected;
  expect(counted()).toEqual(all ? [all] : []);
  expect(sent.filter(({ type }) => type === REFRESH_READ_STATE_REQUEST)).toHaveLength(reads);
});

test("an answered reminder counts as seen once more, on the server, too", async () => {
  resetForTests();
  setModuleList(moduleList);
  const url = "https://a.hk";
  const addresses = { setCustomerStateUrl: url, muleCustState: { getApi: url }, custKey: "seen" };
  await loadModules({ modules: { "vimo-home-revamp": addresses, "vimo-customer-profile": {} } });
  const stored = [{ custKey: "seen", custValue: JSON.stringify({ features: [{ id: REMINDER, clickCount: 1 }] }) }];
  simulateServices((_url, { method, body }) => {
    if (method === "POST") stored.splice(0, 1, JSON.parse(body).insertCustomerStateRequest);
    return Response.json(stored);
  });
  send(fetchReadStateRequest());
  await settle();
  send(actions.popupIncreaseClickCount({ journeyName: REMINDER }));
  await settle();
  expect(getReadState(store.getState())).toEqual([{ id: REMINDER, clickCount: 2 }]);
});
