import { waitFor } from "@testing-library/react";
import { SIGN_OUT, USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { applySettings, signIn } from "@/scripts/requestHelpers";
import { transformJovBlog } from "@/src/shared/articles/transformJovBlog";
import { fetchJovBlogRequest } from "./actions/JovBlogActions";
import { onPressCard } from "./actions/openJovBlog";
import { appendServerConfig, init } from "./index";
import { getAllJovBlogData, getJovBlogDataForHome, getJovBlogIsLoading } from "./selectors";

const route = "/api/health-news";
const list = (...uids: string[]) => ({ retrieveDocumentListResponse: uids.map((uid) => ({ uid })) });
const uids = () => getAllJovBlogData(store.getState()).map(({ uid }) => uid);
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

async function requestCount(): Promise<number> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string }[];
  return requests.filter(({ path }) => path === route).length;
}

beforeEach(async () => {
  await signIn();
  // Retries at once. A later retry would count as a request of the next test.
  applySettings({ system: { fetchRetryCount: 1, fetchRetryDelay: [0] } });
  init();
  reducerRegistry.replaceReducers();
  const detailsDeepLink = {
    host: "vimo-webview",
    query: { url: "https://jov.hk/${language}/${uid}", label: "${title}" },
  };
  store.dispatch(appendServerConfig({ listingApiUrl: `http://localhost${route}`, detailsDeepLink }));
  await simulateFault({ route, body: list("a", "b") });
});

test("a list is kept until it expires or the language changes", async () => {
  store.dispatch(fetchJovBlogRequest());
  await waitFor(() => expect(uids()).toEqual(["a", "b"]));
  store.dispatch(fetchJovBlogRequest());
  await settled();
  expect(await requestCount()).toBe(1);

  store.dispatch({ type: USER_CHANGE_LOCALE, payload: "zh" });
  expect(uids()).toEqual([]);
  store.dispatch(fetchJovBlogRequest());
  await waitFor(() => expect(uids()).toEqual(["a", "b"]));

  store.dispatch(appendServerConfig({ listingCacheExpiresInSeconds: 0 }));
  store.dispatch(fetchJovBlogRequest());
  await waitFor(async () => expect(await requestCount()).toBe(3));
});

test.each([
  ["an error", { status: 500 }],
  ["status 201", { status: 201, body: list("a") }],
  ["a web page", { body: "<html>" }],
  ["an empty list", { body: list() }],
  ["no list", { body: { retrieveDocumentListResponse: null } }],
])("after %s, the next request fetches again", async (_what, fault) => {
  jest.spyOn(console, "warn").mockImplementation();
  await simulateFault({ route, ...fault });
  store.dispatch(fetchJovBlogRequest());
  await waitFor(async () => expect(await requestCount()).toBeGreaterThan(0));
  await settled();
  expect(uids()).toEqual([]);
  await simulateFault({ route, body: list("c") });
  store.dispatch(fetchJovBlogRequest());
  await waitFor(() => expect(uids()).toEqual(["c"]));
});

test("an invalid entry doesn't hide the articles", async () => {
  await simulateFault({ route, body: { retrieveDocumentListResponse: [null, "a", { uid: "b" }] } });
  store.dispatch(fetchJovBlogRequest());
  await waitFor(() => expect(uids()).toEqual(["b"]));
});

test.each([[USER_CHANGE_LOCALE], [SIGN_OUT]])("a list that was requested before %s is dropped", async (type) => {
  await simulateFault({ route, body: list("a"), delay: 60 });
  store.dispatch(fetchJovBlogRequest());
  expect(getJovBlogIsLoading(store.getState())).toBe(true);
  store.dispatch({ type });
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(uids()).toEqual([]);
});

test("cards show plain text, even if the service leaves out fields", () => {
  const [card, empty] = transformJovBlog([
    { articleTitle: "<p><b>Sleep</b> &lt; 7 hours</p> < 8", image: { banner: { src: "a.jpg" } } },
    { articleTitle: null, image: null } as never,
  ]);
  expect(card).toMatchObject({ title: "Sleep &lt; 7 hours < 8", src: { uri: "a.jpg" } });
  expect(empty).toEqual({
    uid: "",
    title: "",
    category: "",
    src: { uri: "" },
    description: "",
    readTime: "",
    publishDate: "",
  });
  expect(getJovBlogDataForHome(store.getState())).toBe(getJovBlogDataForHome(store.getState()));
});

test("an article opens its page with its complete title", async () => {
  onPressCard("zh", "flu", "Flu & you");
  await settled();
  const url = encodeURIComponent("https://jov.hk/zh/flu");
  expect(calls("links")[0]?.args[0]).toBe(`vivuzizersit://vimo-webview?url=${url}&label=Flu%20%26%20you`);
});
