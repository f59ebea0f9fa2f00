// Customers never run the browser's files (`.web.ts`). So the phones' version of each needs a test, too.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** Files without a test: phones have their functions built in, or don't need them. */
const WITHOUT_TESTS = ["GestureRoot", "RefreshControl", "dragEnd", "dropShadow", "useMouseDrag"];

test("every service with a file for the browser has a `.phone.test`", () => {
  // Leaves out `host` and `navigation`: other phone tests render their views.
  const files = readdirSync(__dirname, { recursive: true })
    .map(String)
    .filter((path) => !/^(host|navigation)\//.test(path));
  const tests = files
    .filter((path) => path.includes(".phone.test."))
    .map((path) => readFileSync(join(__dirname, path)));
  const played = files.flatMap((path) => /([^/]*)\.web\.tsx?$/.exec(path)?.[1] ?? []);
  const untried = played.filter((name) => !tests.some((text) => text.includes(`/${name}"`)));
  expect(untried.sort()).toEqual(WITHOUT_TESTS);
});
