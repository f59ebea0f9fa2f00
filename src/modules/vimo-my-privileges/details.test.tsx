// Tests partners' pages with the real store, and with the tokens that the hub fetches for them.
import { act, cleanup, fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { Provider } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { ehubCardViewRegistry, reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { WindowProvider } from "@/platform/device/os";
import { calls } from "@/platform/simulator";
import { simulateServices } from "@/scripts/simulateServices";
import { prepare } from "@/src/modules/main/testPhone";
import { init as initHub } from "@/src/modules/vimo-e-hub";
import { DetailsView } from "./components/DetailsView";
import { DiseasePreventionCard } from "./components/DiseasePreventionCard";
import { init } from "./index";
import { DiseasePreventionPopup } from "./screens/DiseasePreventionPopup";

// The icon fonts need the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const partner = (subtitle: string) => ({
  privileges: {
    subtitle: { en: subtitle },
    ctaBtnText: { en: "Go" },
    deepLink: { host: "vimo-webview", query: { url: "https://partner.example" } },
    topDownloadSection: {
      items: [{ buttonText: { en: "Guide" }, deepLink: { host: "vimo-webview", query: { url: "/guide?${token}" } } }],
    },
  },
});
const names = ["doctor", "dentist", "school"];
const modules = Object.fromEntries(names.map((name) => [name, partner(`My ${name}`)]));

const hubSettings = (name: string) => ({
  ehubAuthToken: { url: `https://hub.example/${name}`, authTokenParamName: `ticket-${name}` },
});

beforeEach(() => {
  prepare();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(fetchPostLoginConfigSuccess({ moduleConfig: { modules } }));
  for (const name of names) {
    ehubCardViewRegistry.register(name, () => null);
    reducerRegistry.register(name, "config", () => hubSettings(name));
  }
  reducerRegistry.replaceReducers();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const page = (name: string) => within(screen.getByTestId(name));
const waiting = () => names.filter((name) => page(name).queryByRole("progressbar"));
const showAll = () =>
  render(
    <Provider store={store}>
      {names.map((name) => (
        <div key={name} data-testid={name}>
          <DetailsView moduleName={name} />
        </div>
      ))}
    </Provider>,
  );

test("each open page waits for its own partner's token, and sends it to that partner", async () => {
  let respondToLast = (_reply: Response) => {};
  const ticket = (authToken: string) => Response.json({ retrieveEHubResponse: { authToken } });
  simulateServices((url) => {
    if (url.endsWith("doctor")) return ticket("1");
    if (url.endsWith("school")) return new Response("", { status: 403 });
    return new Promise((resolve) => (respondToLast = resolve));
  });
  initHub();
  reducerRegistry.replaceReducers();
  showAll();
  expect(waiting()).toEqual(names);
  await waitFor(() => expect(waiting()).toEqual(["dentist"]));
  respondToLast(ticket("2"));
  await waitFor(() => expect(waiting()).toEqual([]));

  for (const name of names) await act(async () => void fireEvent.click(page(name).getByText("GO")));
  await waitFor(() => expect(calls("links")).toHaveLength(3));
  const queries = calls("links").map(({ args }) => deepLinkParse(String(args[0])).query);
  expect(queries.map(({ moduleTitle, requestBody }) => [moduleTitle, requestBody])).toEqual([
    ["My doctor", "ticket-doctor=1"],
    ["My dentist", "ticket-dentist=2"],
    ["My school", undefined],
  ]);
});

test("no page waits for a token if the configuration has no hub", () => {
  showAll();
  expect(waiting()).toEqual([]);
});

test("only the button's link gets the customer's token", async () => {
  render(
    <Provider store={store}>
      <DetailsView moduleName="doctor" />
    </Provider>,
  );
  fireEvent.click(screen.getByText("Guide"));
  await waitFor(() => expect(calls("links")).toHaveLength(1));
  expect(deepLinkParse(String(calls("links")[0]?.args[0])).query.url).toBe("/guide?${token}");
});

test("screen readers can use the buttons of a service without an explanation", () => {
  const option = { title: "Birth class", action1: { btnText: "Book", deepLink: "app://book" } };
  render(
    <Provider store={store}>
      <DiseasePreventionCard option={option} cards={[option]} index={0} sectionName="" screendId="" />
    </Provider>,
  );
  expect(screen.getByText("Book").closest("[aria-disabled]")).toBeNull();
});

test("a pop-up's button opens its link in the customer's language", async () => {
  reducerRegistry.register(persistedReducerName, "vimo-profile", () => ({ language: "zh" }));
  reducerRegistry.replaceReducers();
  const deeplink = { host: "vimo-webview", query: { url: { en: "https://a.example/en", zh: "https://a.example/zh" } } };
  render(
    <Provider store={store}>
      <WindowProvider>
        <DiseasePreventionPopup
          mergeTopNavBarOptions={() => {}}
          componentId="Component1"
          btnLabel="更多"
          deeplink={deeplink}
        />
      </WindowProvider>
    </Provider>,
  );
  fireEvent.click(screen.getByText("更多"));
  await waitFor(() => expect(calls("links")).toHaveLength(1));
  expect(deepLinkParse(String(calls("links")[0]?.args[0])).query.url).toBe("https://a.example/zh");
});
