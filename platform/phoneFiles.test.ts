// What the browser plays is never what ships. So each of its files has a phone's one that is tried as well.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** Phones have these of themselves, or no use for them. */
const OF_THEMSELVES = ["GestureRoot", "RefreshControl", "dropShadow", "pullEnd", "useMouseDrag"];

test("every service has rows in a `.phone.test`", () => {
  // The simulated phone's own views have nothing to replace.
  const files = readdirSync(__dirname, { recursive: true })
    .map(String)
    .filter((path) => !/^(host|navigation)\//.test(path));
  const tests = files
    .filter((path) => path.includes(".phone.test."))
    .map((path) => readFileSync(join(__dirname, path)));
  const played = files.flatMap((path) => /([^/]*)\.web\.tsx?$/.exec(path)?.[1] ?? []);
  const untried = played.filter((name) => !tests.some((text) => text.includes(`/${name}"`)));
  expect(untried.sort()).toEqual(OF_THEMSELVES);
});
