// Opens a health policy's details with a link, and then its services. Uses the real store and navigation, and the test
// back end.
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { pick } from "es-toolkit/object/pick";
import { Provider } from "react-redux";
import { OPEN_SYSTEM_MESSAGE_OVERLAY, SIGN_OUT_START } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { navigate, pop, registerComponentsWithRedux, setSimpleRoot } from "@/framework/navigation/navigationService";
import { actionRegistry, deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { ModuleConfig } from "@/framework/system/types";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { WindowProvider } from "@/platform/device/os";
import { type Link, onLink } from "@/platform/links/links";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { holdResponses, readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { getPolicyDetail } from "@/src/shared/policies/tenholt/selectors";
import { moduleList } from "../moduleList";
import { policyDetailsScreen } from "./screens/screens";

const DETAILS = "/api/health-policies/*";
const links: Link[] = [];
let stopListening: () => void;
let dispatch: jest.SpyInstance;

beforeEach(async () => {
  await signIn();
  dispatch = jest.spyOn(store, "dispatch");
  setModuleList(moduleList);
  const reply = await duVirFetchWithToken("http://localhost/api/user-config", { method: "GET" });
  const { moduleConfig } = (await reply.json()) as { moduleConfig: ModuleConfig };
  await loadModules({ modules: pick(moduleConfig.modules ?? {}, ["vimo-insurance", "vimo-life", "vimo-tenholt"]) });
  registerComponentsWithRedux(screenRegistry.getScreensByModule("vimo-tenholt"));
  registerScreen("home", () => () => null);
  render(
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost>{null}</NavigationHost>
      </WindowProvider>
    </Provider>,
  );
  await act(async () => {
    setSimpleRoot("home");
  });
  links.length = 0;
  stopListening = onLink((link) => links.push(link));
});
afterEach(() => {
  stopListening();
  cleanup();
  jest.restoreAllMocks();
});

const screens = () => currentTree().tabs[0] ?? [];

async function follow(link: string): Promise<void> {
  const [, address = ""] = /^(?:\w+:\/\/)?([^?]+)/.exec(link) ?? [];
  const handler = deepLinkActionRegistry.getActionByLink(address);
  await act(async () => {
    store.dispatch(handler?.(screens().at(-1)?.id ?? "", link, "app") ?? { type: "none" });
  });
}

async function requests(path: string): Promise<string[]> {
  const all = (await readSandbox("/sandbox/requests")) as { path: string; url: string }[];
  return all.filter((request) => request.path.startsWith(path)).map((request) => request.path);
}

/** The texts of all buttons. The back button has none. */
const tiles = () => screen.queryAllByRole("button").flatMap(({ textContent }) => textContent || []);
const isLoading = () => screen.queryByRole("progressbar") !== null;

const goBack = () => act(() => pop(screens().at(-1)?.id ?? ""));

test("a policy's page shows its services, and each opens its web page for this policy", async () => {
  await simulateFault({ route: DETAILS, delay: 200 });
  await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
  expect(isLoading()).toBe(true);
  await screen.findByText("01/03/2021");
  expect(isLoading()).toBe(false);
  expect(tiles().slice(0, 3)).toEqual(["Make a Claim", "Claim History", "Benefit Coverage"]);
  expect(tiles()).not.toContain("Webinars");
  for (const text of ["G7654321", "Monthly", "Lee Mei Ling"]) expect(screen.getByText(text)).toBeTruthy();

  fireEvent.click(screen.getByRole("button", { name: "Claim History" }));
  await waitFor(() => expect(links).toHaveLength(1));
  await follow(links[0]?.url ?? "");
  await waitFor(() => expect(links).toHaveLength(2));
  const page = new URL(new URL(links[1]?.url ?? "").searchParams.get("url") ?? "");
  expect(Object.fromEntries(page.searchParams)).toMatchObject({ policyNumber: "G7654321", feature: "claimhistory" });
});

test.each([
  ["refuses", { status: 403 }],
  ["sends no content", { status: 201 }],
  ["sends no details", { body: {} }],
  ["sends a web page", { body: "<h1>Sorry</h1>" }],
])(
  "if the service %s, the page shows the card's data after one request, and has a retry button",
  async (_what, fault) => {
    await simulateFault({ route: DETAILS, ...fault });
    await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
    await waitFor(() => expect(isLoading()).toBe(false));
    expect(screen.getByText("G7654321")).toBeTruthy();
    expect(screen.queryByText("Commencement Date")).toBeNull();
    expect(tiles()).toEqual(["Reload"]);
    expect(await requests("/api/health-policies")).toHaveLength(1);

    await simulateFault({ route: DETAILS });
    fireEvent.click(screen.getByText("Reload"));
    await screen.findByText("01/03/2021");
    expect(screen.queryByText("Reload")).toBeNull();
  },
);

test("an incomplete record shows the fields that it has", async () => {
  const insured = [null, { englishName: null }, { englishName: "Lee Mei Ling" }];
  const body = { retrievePolicyDetailsResponse: { policyNumber: "G7654321", insured, paymentModeDesc: null } };
  await simulateFault({ route: DETAILS, body });
  await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
  await screen.findByText("Lee Mei Ling");
});

test("details that arrive after the sign-out aren't stored", async () => {
  const answer = holdResponses("/api/health-policies");
  await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
  await waitFor(async () => expect(await requests("/api/health-policies")).toHaveLength(1));
  await act(async () => {
    store.dispatch({ type: SIGN_OUT_START });
    answer();
    await new Promise((resolve) => setTimeout(resolve, 100));
  });
  expect(getPolicyDetail(store.getState())).toEqual({});
});

test("coming back from another policy's page loads the first policy again", async () => {
  await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
  await screen.findByText("01/03/2021");
  await follow("a://vimo-tenholt/mypolicy?policy_number=G%2F1%3Fa");
  await waitFor(() => expect(isLoading()).toBe(false));
  expect(screen.queryByText("01/03/2021")).toBeNull();
  await goBack();
  await screen.findByText("01/03/2021");
  const paths = await requests("/api/health-policies");
  expect(paths).toHaveLength(3);
  expect(paths[1]).toBe("/api/health-policies/G%2F1%3Fa");
});

test("each response reminds the customer once of their contact details, if they can change them", async () => {
  const remind = jest.fn(() => ({ type: "remind" }));
  actionRegistry.register(null, "showProfileUpdateReminderPopup", remind);
  await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
  await screen.findByText("01/03/2021");
  expect(remind.mock.calls).toEqual([[{ isValid: true }]]);
  await goBack();
  await simulateFault({ route: DETAILS, body: { retrievePolicyDetailsResponse: { features: ["webinar"] } } });
  await follow("a://vimo-tenholt/mypolicy?policy_number=G7654321");
  await waitFor(() => expect(remind.mock.calls).toEqual([[{ isValid: true }], [{ isValid: false }]]));
});

test("a link without a number opens the customer's first policy, and requests the list only once", async () => {
  await follow("a://vimo-tenholt/mypolicy");
  await screen.findByText("01/03/2021");
  await follow("a://vimo-tenholt/mypolicy");
  await waitFor(() => expect(screens()).toHaveLength(3));
  expect(await requests("/api/policies")).toHaveLength(1);
});

test.each([
  ["the customer has no policy", "vimo-tenholt/mypolicy", { body: [] }],
  ["the list is refused", "vimo-tenholt/mypolicy", { status: 403 }],
  ["the service isn't configured", "vimo-tenholt/exploremore?policy_number=G7654321", {}],
])("if %s, a link shows a message", async (_what, link, fault) => {
  await simulateFault({ route: "/api/policies", ...fault });
  await follow(`a://${link}`);
  await waitFor(() =>
    expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: OPEN_SYSTEM_MESSAGE_OVERLAY })),
  );
  expect(screens()).toHaveLength(1);
});

test("the page also opens without a policy", async () => {
  await act(async () => {
    navigate(screens()[0]?.id ?? "", policyDetailsScreen);
  });
  expect(screen.getByText("Policy Services:")).toBeTruthy();
  expect(isLoading()).toBe(false);
});
