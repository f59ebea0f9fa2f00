// Tests links to a group policy's details, claims and documents, with the real store and navigation and the sandbox.
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { pick } from "es-toolkit/object/pick";
import { Provider } from "react-redux";
import { OPEN_SYSTEM_MESSAGE_OVERLAY, PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { navigate, pop, registerComponentsWithRedux, setSimpleRoot } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { setIsAutoRedirecting } from "@/framework/system/systemActions";
import type { ModuleConfig } from "@/framework/system/types";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { WindowProvider } from "@/platform/device/os";
import { PanelHost } from "@/platform/host/PanelHost";
import { type Link, onLink } from "@/platform/links/links";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { currentTree, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { simulate } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { FETCH_CLAIM_HISTORY_BANNER, fetchPolicyDetailBanner } from "@/src/shared/policies/group/policyBannerActions";
import { lineActions } from "@/src/shared/policies/lineActions";
import { moduleList } from "../moduleList";
import { onSubmitClaim } from "./claim/onSubmitClaim";
import { openClaimStep } from "./claim/openClaimStep";
import { startClaim } from "./claim/startClaim";
import { registerPersistedReducer } from "./persistedReducer";

// Icon fonts only load through the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const POLICY = "policy_number=EB012345-0001";
const DOCUMENTS = "a://vimo-eb-revamp/document-list?featureId=mypolicy&policyNumber=EB012345-0001";
const FILE = "/api/group-documents/documents/*";
const links: Link[] = [];
let stopListening: () => void;
let dispatch: jest.SpyInstance;

beforeEach(async () => {
  await signIn();
  dispatch = jest.spyOn(store, "dispatch");
  setModuleList(moduleList);
  const reply = await duVirFetchWithToken("http://localhost/api/user-config", { method: "GET" });
  const { moduleConfig } = (await reply.json()) as { moduleConfig: ModuleConfig };
  const names = ["vimo-insurance", "vimo-eb", "vimo-eb-revamp"];
  await loadModules({ modules: pick(moduleConfig.modules ?? {}, names) });
  for (const name of names) registerComponentsWithRedux(screenRegistry.getScreensByModule(name));
  registerScreen("home", () => () => null);
  render(
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost>{null}</NavigationHost>
        <PanelHost />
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
const isLoading = () => screen.queryByRole("progressbar") !== null;

async function follow(link: string): Promise<void> {
  const [, address = ""] = /^(?:\w+:\/\/)?([^?]+)/.exec(link) ?? [];
  const handler = deepLinkActionRegistry.getActionByLink(address);
  await act(async () => {
    store.dispatch(handler?.(screens().at(-1)?.id ?? "", link, "app") ?? { type: "none" });
  });
}

async function requests(path: string): Promise<string[]> {
  const all = (await readSandbox("/sandbox/requests")) as { path: string }[];
  return all.filter((request) => request.path.startsWith(path)).map((request) => request.path);
}

test("a policy's tiles are in the order of the reply, and open their service for this policy", async () => {
  await follow(`a://vimo-eb/mypolicy?${POLICY}`);
  await screen.findByText("01/04/2024");
  const tiles = screen.getAllByRole("button").flatMap(({ textContent }) => textContent || []);
  expect(tiles.slice(0, 3)).toEqual(["Make a Claim", "Check Coverage", "Claim History"]);

  fireEvent.click(screen.getByRole("button", { name: "Check Coverage" }));
  await waitFor(() => expect(links).toHaveLength(1));
  await follow(links[0]?.url ?? "");
  await waitFor(() => expect(links).toHaveLength(2));
  const { searchParams } = new URL(links[1]?.url ?? "");
  expect(searchParams.get("onlyPolicyNumber")).toBe("EB012345");
  expect(searchParams.get("url")).toMatch(/\/check-coverage\/EB012345\/0001\/entity\/DOD\/00$/);
});

test("if a policy's details fail to load, its page shows those from its card, and can load the others again", async () => {
  const route = "/api/group-policies/*";
  await simulateFault({ route, status: 403 });
  await follow(`a://vimo-eb/mypolicy?${POLICY}`);
  const reload = await screen.findByRole("button", { name: "Reload" });
  const facts = ["EB012345", "0001", "Commencement Date"];
  expect(facts.filter((text) => screen.queryByText(text))).toEqual(["EB012345", "0001"]);

  await simulateFault({ route });
  fireEvent.click(reload);
  await screen.findByText("01/04/2024");
  expect(screen.queryByRole("button", { name: "Reload" })).toBeNull();
});

test("if a policy's details fail to load, its page doesn't show those of the last policy", async () => {
  await follow(`a://vimo-eb/mypolicy?${POLICY}`);
  await screen.findByText("01/04/2024");
  await simulateFault({ route: "/api/group-policies/*", status: 403 });
  const details = screenRegistry.getScreenByModuleScreen("vimo-eb", "policyDetails")?.component;
  const data = [{ id: "EB2-1", policyNumber: "EB2", certificateNumber: "1" }];
  await act(() => navigate(screens().at(-1)?.id ?? "", details, "", { data }));
  await screen.findByRole("button", { name: "Reload" });
  expect(screen.queryByText("01/04/2024")).toBeNull();
});

test("a policy's page never shows another policy's tip, and loads its own when the customer comes back", async () => {
  const tip = "See a doctor online, from 9 a.m. to 9 p.m.";
  await follow(`a://vimo-eb/mypolicy?${POLICY}`);
  await screen.findByText(tip);
  const numbers = { policyNumber: "EB2", certificateNumber: "1", dependentNumber: "00" };
  await act(async () => {
    store.dispatch(fetchPolicyDetailBanner(numbers));
  });
  expect(screen.queryByText(tip)).toBeNull();
  const { id = "" } = screens().at(-1) ?? {};
  await act(async () => {
    await navigate(id, screenRegistry.getScreenByModuleScreen("vimo-eb", "makeNewClaim")?.component);
    await pop(screens().at(-1)?.id ?? "");
  });
  await screen.findByText(tip);
});

test.each([
  ["finds no list", "a://vimo-eb/claimsubmit", { status: 403 }],
  ["finds an empty list", "a://vimo-eb/claimsubmit", { body: [] }],
  ["doesn't find its policy", "a://vimo-eb/claimsubmit?policy_number=other", {}],
])("a claim link that %s shows an error and opens nothing", async (_what, link, fault) => {
  await simulateFault({ route: "/api/policies", ...fault });
  await follow(link);
  await waitFor(() =>
    expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: OPEN_SYSTEM_MESSAGE_OVERLAY })),
  );
  expect(screens()).toHaveLength(1);
});

test("a claim link finds a policy that is newer than the loaded list", async () => {
  const filteredList = [{ id: "EB1-1", policyNumber: "EB1" }];
  store.dispatch(lineActions("vimo-eb").storeFilteredPolicies({ featureId: "claimsubmit", filteredList }));
  await follow(`a://vimo-eb/claimsubmit?${POLICY}`);
  await waitFor(() => expect(screens().at(-1)?.name).toBe("vimo-eb/makeNewClaimTypeSelection"));
});

test.each<[what: string, payload: object, leave: () => unknown, panels: number]>([
  ["opens after two seconds", { title: "Photos, please" }, () => undefined, 1],
  ["doesn't open without a banner", {}, () => undefined, 0],
  ["doesn't open over another page", { title: "Photos, please" }, () => setSimpleRoot("home"), 0],
])("the panel over the claim history %s", async (_what, payload, leave, panels) => {
  await act(async () => {
    store.dispatch({ type: `${FETCH_CLAIM_HISTORY_BANNER}_SUCCESS`, payload });
  });
  await follow("a://vimo-eb/claim-history-modal?policyNumber=EB012345");
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  // No loading overlay: the customer is reading their claims meanwhile.
  expect(dispatch).not.toHaveBeenCalledWith(setIsAutoRedirecting(true));
  expect(currentTree().overlays).toHaveLength(0);
  await act(async () => {
    await leave();
    await new Promise((resolve) => setTimeout(resolve, 2100));
  });
  expect(screen.queryAllByRole("dialog")).toHaveLength(panels);
});

test.each([
  ["Y", "Y", "vimo-eb/makeNewClaimTypeSelection"],
  ["N", "Y", "vimo-eb/makeNewClaim"],
  ["Y", undefined, "vimo-eb/makeNewClaim"],
  ["Y", "N", "/inpatient-claim"],
])("in-patient %s and out-patient %s open %s", async (isEbInPatientEligible, isEbOutPatientEligible, target) => {
  const policy = { id: "1-2", policyNumber: "1", isEbInPatientEligible, isEbOutPatientEligible };
  await act(async () => {
    onSubmitClaim(screens()[0]?.id ?? "", "en", [policy]);
  });
  await waitFor(() => expect([screens().at(-1)?.name, links[0]?.url].join(" ")).toContain(target));
});

test("deleting a claim closes all of its pages, and returns to the screen before the first", async () => {
  registerPersistedReducer();
  reducerRegistry.replaceReducers();
  const tabs = () => currentTree().tabs.map((stack) => stack.map(({ name }) => name));
  const stack = { children: [{ name: "home" }] };
  await act(() => setRoot({ bottomTabs: { id: "BottomTabs", children: [stack, stack] } }));
  const claimId = startClaim({ id: "EB012345-0001", policyNumber: "EB012345", certificateNumber: "0001" });
  const openClaim = (componentId = "") => openClaimStep(componentId, "makeNewClaim", { claimId });
  const openHome = (componentId = "") => navigate(componentId, { screenId: "home" });
  const [here, there] = currentTree().tabs.map(([first]) => first?.id);
  await act(async () => {
    await openClaim(await openHome(await openClaim(here)));
    await openHome(await openClaim(there));
  });
  const page = "vimo-eb/makeNewClaim";
  expect(tabs()).toEqual([
    ["home", page, "home", page],
    ["home", page, "home"],
  ]);
  simulate({ dialogs: { alert: 1 } });
  fireEvent.change(await screen.findByRole("textbox", { name: /Total Bill/ }), { target: { value: "7" } });
  fireEvent.click(screen.getByRole("button", { name: "Delete this claim" }));
  await waitFor(() => expect(tabs()).toEqual([["home"], ["home", "home"]]));
});

test("two documents with the same name are stored separately, and each is loaded only once", async () => {
  await follow(DOCUMENTS);
  for (const name of ["Member handbook", "Claim guide", "Member handbook"]) {
    fireEvent.click(await screen.findByRole("button", { name }));
    await screen.findByRole("dialog", { name });
    fireEvent.click(screen.getByRole("button", { name: "Close" }));
    // Touchables ignore presses within a second after the last one.
    await new Promise((resolve) => setTimeout(resolve, 1050));
  }
  expect(await requests("/api/group-documents/documents/")).toHaveLength(2);
  const files = Object.values(store.getState()["vimo-eb-revamp"]?.policy?.documentFiles ?? {});
  expect(new Set(files).size).toBe(2);
  for (const file of files) expect(file).toMatch(/\/guide\.pdf$/);
});

test("a document that fails to load shows an error, and the spinner stops", async () => {
  await simulateFault({ route: FILE, status: 404 });
  await follow(DOCUMENTS);
  fireEvent.click(await screen.findByRole("button", { name: "Member handbook" }));
  await screen.findByText("Is not possible download this file.");
  expect(isLoading()).toBe(false);
});

test("a document that arrives after the app was locked doesn't open", async () => {
  await simulateFault({ route: FILE, delay: 300 });
  await follow(DOCUMENTS);
  fireEvent.click(await screen.findByRole("button", { name: "Member handbook" }));
  await act(async () => {
    store.dispatch({ type: PASSCODE_NOT_PASS });
    await new Promise((resolve) => setTimeout(resolve, 800));
  });
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("a list that fails to load can be loaded again, and an empty one says so", async () => {
  const route = "/api/group-documents/documents";
  await simulateFault({ route, status: 403 });
  await follow(DOCUMENTS);
  const reload = await screen.findByRole("button", { name: "Reload" });
  await simulateFault({ route, body: { retrieveDocumentListResponse: { documents: [] } } });
  fireEvent.click(reload);
  await screen.findByText("Empty Page");
});
