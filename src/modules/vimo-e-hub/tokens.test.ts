import { SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { fetchEhubPayload } from "@/src/shared/partners/actions/ehubActions";
import { addPartnerToken } from "@/src/shared/partners/GenericDetailsView";
import { getAuthTokenParamName, getAuthTokenPayload } from "@/src/shared/partners/selectors";
import * as hub from "./index";

const SERVICE = "/api/partner-services/tickets";
const partner = (id: string, parameter = "ticket") => ({
  config: {
    ehubAuthToken: { url: `http://localhost${SERVICE}/${id}?lang=\${LANGUAGE}`, authTokenParamName: parameter },
  },
});
const partners = { slow: partner("slow"), quick: partner("quick", "code"), open: partner("open", "") };

const tokenOf = (name: string) => getAuthTokenPayload(store.getState(), name);
const visit = (name: string) => store.dispatch(fetchEhubPayload(name));
const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
async function until(isTrue: () => boolean): Promise<void> {
  while (!isTrue()) await pass(5);
}
const asked = async () =>
  ((await readSandbox("/sandbox/requests")) as { path: string; query: object }[])
    .filter(({ path }) => path.startsWith(SERVICE))
    .map(({ path, query }) => [path.slice(SERVICE.length + 1), query]);

beforeEach(async () => {
  await signIn();
  hub.init();
  for (const [name, state] of Object.entries(partners)) reducerRegistry.register(name, "config", () => state.config);
  reducerRegistry.replaceReducers();
});

test("each partner gets its own token, even if the responses arrive in another order", async () => {
  await simulateFault({ route: `${SERVICE}/slow`, delay: 100 });
  visit("slow");
  visit("quick");
  await until(() => tokenOf("quick") !== null);
  expect(tokenOf("slow")).toBeNull();
  await until(() => tokenOf("slow") !== null);
  expect([tokenOf("slow"), tokenOf("quick")]).toEqual([
    expect.stringMatching(/^slow\./),
    expect.stringMatching(/^quick\./),
  ]);
  expect(getAuthTokenParamName(store.getState(), "quick")).toBe("code");
  expect(await asked()).toEqual([
    ["slow", { lang: "en" }],
    ["quick", { lang: "en" }],
  ]);
});

test("a new visit cancels the earlier request for the same partner", async () => {
  await simulateFault({
    route: `${SERVICE}/quick`,
    body: { retrieveEHubResponse: { authToken: "old" } },
    delay: 60,
    times: 1,
  });
  visit("quick");
  while ((await asked()).length === 0) await pass(5);
  visit("quick");
  await until(() => tokenOf("quick") !== null);
  await pass(100);
  expect(tokenOf("quick")).toMatch(/^quick\./);
});

test("a refused request isn't repeated, old tokens aren't reused, and the next customer has none", async () => {
  visit("quick");
  await until(() => Boolean(tokenOf("quick")));
  await simulateFault({ route: `${SERVICE}/quick`, status: 403 });
  visit("quick");
  expect(tokenOf("quick")).toBeNull();
  await until(() => tokenOf("quick") !== null);
  expect([tokenOf("quick"), (await asked()).length]).toEqual(["", 2]);

  visit("open");
  expect([tokenOf("open"), (await asked()).length]).toEqual(["", 2]);

  await simulateFault({ route: `${SERVICE}/quick`, delay: 50 });
  visit("quick");
  store.dispatch({ type: SIGN_OUT });
  await pass(150);
  expect(tokenOf("quick")).toBeNull();
});

test.each`
  link                                      | name      | token   | body
  ${{ host: "a", query: { url: "x" } }}     | ${"code"} | ${"t="} | ${"code=t="}
  ${{ host: "a" }}                          | ${"code"} | ${"t"}  | ${"code=t"}
  ${{ host: "a", query: { url: "x" } }}     | ${""}     | ${""}   | ${undefined}
  ${"vivuzizersit://vimo-webview?url=page"} | ${"code"} | ${"t"}  | ${undefined}
`("the link $link gets the request body $body", ({ link, name, token, body }) => {
  const before = structuredClone(link);
  const filled = addPartnerToken(link, name, token);
  expect(typeof filled === "object" ? filled.query?.requestBody : undefined).toBe(body);
  expect(link).toEqual(before);
});
