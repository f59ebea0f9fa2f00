import * as plainStore from "@/platform/plainStore";
import { FOREIGN, playPage, TRUSTED } from "./playPage";

let page: ReturnType<typeof playPage>;
beforeEach(() => {
  page = playPage();
});

const ask = (name: string, payload: object, url = FOREIGN) =>
  page.post({ action: `@VIMO_JS/${name}_CACHE_VALUE`, payload }, url);

async function answer(id: string, url = FOREIGN): Promise<unknown> {
  ask("GET", { id }, url);
  return (await page.replies())[0]?.body;
}

test("a page finds what it kept: in memory, or on the device", async () => {
  ask("SET", { id: "a", value: "1" });
  ask("SET", { id: "b", value: "2", persist: true });
  ask("SET", { id: "b", value: "", persist: true });
  expect(page.actions.map(({ payload }) => payload)).toEqual([
    { id: "a", value: "1" },
    { id: "b", value: "2" },
  ]);
  page.props.cacheValues = { a: "1" };
  expect([await answer("a"), await answer("b"), await answer("constructor")]).toEqual(["1", "2", ""]);
  ask("REMOVE", { id: "b" });
  expect(await answer("b")).toBe("");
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
