import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { resultOrError, signIn } from "@/scripts/requestHelpers";
import { getCustState, setCustState } from "./customerState";

const STORE = "/api/customer-state";

beforeEach(async () => {
  await signIn();
  const config = () => ({ custStateApiUrl: `http://localhost${STORE}` });
  reducerRegistry.register("vimo-webview", "config", config);
  reducerRegistry.replaceReducers();
  store.dispatch({ type: "" });
});

test("a page's value is stored encoded and comes back as it is stored", async () => {
  const key = "read&seen=1";
  expect(await getCustState({ key })).toBe("{}");
  await setCustState({ key, value: '{"at": "9:41", "名": 1}' });
  expect(await getCustState({ key })).toBe("%7B%22at%22:%20%229:41%22,%20%22%E5%90%8D%22:%201%7D");
  await setCustState({ key, value: { at: 1 } });
  expect(await getCustState({ key })).toBe("%7B%22at%22:1%7D");
  expect(await getCustState({ key: "read" })).toBe("{}");
});

test.each<[name: string, fault: object, read: unknown]>([
  ["an entry without value", { body: [{ custKey: "a", custValue: "" }] }, "{}"],
  ["201", { status: 201 }, { status: 201 }],
  // If this counted as empty, the page would overwrite the stored value.
  ["a page", { body: "<html>" }, expect.any(SyntaxError)],
])("the store answers with %s", async (_, fault, read) => {
  await simulateFault({ route: `GET ${STORE}`, ...fault });
  expect(await resultOrError(getCustState({ key: "a" }))).toEqual(read);
});

test("without a key nothing is asked", async () => {
  const requests = async () => ((await readSandbox("/sandbox/requests")) as unknown[]).length;
  const before = await requests();
  expect(await resultOrError(getCustState({ key: "" }))).toEqual(new Error("state key cannot be empty"));
  expect(await requests()).toBe(before);
});
