import * as plainStore from "@/platform/storage/plainStore";
import { createFakePage, FOREIGN, TRUSTED } from "./createFakePage";

let page: ReturnType<typeof createFakePage>;
beforeEach(() => {
  page = createFakePage();
});

const ask = (name: string, payload: object, url = FOREIGN) =>
  page.post({ action: `@VIMO_JS/${name}_CACHE_VALUE`, payload }, url);

async function answer(id: string, url = FOREIGN): Promise<unknown> {
  ask("GET", { id }, url);
  return (await page.replies())[0]?.body;
}

test("a page finds what it kept: in memory, or on the device", async () => {
  ask("SET", { id: "a", value: "1" }, TRUSTED);
  ask("SET", { id: "b", value: "2", persist: true }, TRUSTED);
  ask("SET", { id: "b", value: "", persist: true }, TRUSTED);
  expect(page.actions.map(({ payload }) => payload)).toEqual([
    { id: "a", value: "1" },
    { id: "b", value: "2" },
  ]);
  page.props.cacheValues = { a: "1" };
  const kept = [await answer("a", TRUSTED), await answer("b", TRUSTED), await answer("constructor", TRUSTED)];
  expect(kept).toEqual(["1", "2", ""]);
  ask("REMOVE", { id: "b" }, TRUSTED);
  expect(await answer("b", TRUSTED)).toBe("");
});

test.each([
  ["the insurer's other sites", TRUSTED, "https://shop.jov.example/", "kept"],
  ["other pages of a partner's site", FOREIGN, new URL(FOREIGN).origin, "kept"],
  ["other partners", FOREIGN, "https://other.example/", ""],
  ["the insurer's pages", FOREIGN, TRUSTED, ""],
  ["partners", TRUSTED, FOREIGN, ""],
])("%s find what %s kept", async (_who, keeper, url, found) => {
  ask("SET", { id: "a", value: "kept", persist: true }, keeper);
  page.props.cacheValues = Object.fromEntries(page.actions.map(({ payload }) => Object.values(payload as object)));
  expect(await answer("a", url)).toBe(found);
  page.props.cacheValues = {};
  expect(await answer("a", url)).toBe(found);
});

test.each([
  ["post-login", TRUSTED, false],
  ["phone/settings/a", TRUSTED, false],
  ["enSupportInfo", TRUSTED, false],
  ["REMEMBER_ME_IS_CHECKED", FOREIGN, false],
  ["REMEMBER_ME_IS_CHECKED", TRUSTED, true],
])("the app's own %s is open to %s: %s", async (id, url, isOpen) => {
  await plainStore.set(id, "kept");
  page.props.cacheValues = { [id]: "in memory" };
  expect(await answer(id, url)).toBe(isOpen ? "in memory" : "");
  ask("SET", { id, value: "changed", persist: true }, url);
  expect(await plainStore.get(id)).toBe(isOpen ? "changed" : "kept");
  ask("REMOVE", { id }, url);
  expect(await plainStore.get(id)).toBe(isOpen ? null : "kept");
});
