// What the browser plays is never what ships. So each of its files has a phone's one that is tried as well.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** Phones have these of themselves, or no use for them. */
const OF_THEMSELVES = ["GestureRoot", "RefreshControl", "dropShadow", "pullEnd", "useMouseDrag"];

test("every service has rows in a `.phone.test`", () => {
  const files = readdirSync(__dirname);
  const tests = files
    .filter((name) => name.includes(".phone.test."))
    .map((name) => readFileSync(join(__dirname, name)));
  const played = files.flatMap((name) => /^(.*)\.web\.tsx?$/.exec(name)?.[1] ?? []);
  const untried = played.filter((name) => !tests.some((text) => text.includes(`from "./${name}"`)));
  expect(untried).toEqual(OF_THEMSELVES);
});
