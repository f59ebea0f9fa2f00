// Checks that features publish an operation with `registerAll` if our own code looks it up by name, and otherwise with
// `registerForOthers`.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { actionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { moduleList } from "@/src/modules/moduleList";

const LOOK_UP = /getActionByName\("(\w+)"/g;

test("features look up all operations from `registerAll`, and none from `registerForOthers`", () => {
  resetForTests();
  const registered = new Set<string>();
  const forOthers = new Set<string>();
  const collect = (names: Set<string>) => (operations: object) => Object.keys(operations).forEach(names.add, names);
  jest.spyOn(actionRegistry, "registerAll").mockImplementation(collect(registered));
  jest.spyOn(actionRegistry, "registerForOthers").mockImplementation(collect(forOthers));
  for (const [name, feature] of moduleList) feature.load().init?.({ [name]: { config: {} } });

  const sources = ["framework", "net", "src"].flatMap((folder) =>
    readdirSync(folder, { recursive: true })
      .filter((path) => /(?<!\.test)\.tsx?$/.test(String(path)))
      .map((path) => readFileSync(join(folder, String(path)), "utf8")),
  );
  const lookedUp = new Set(sources.flatMap((text) => [...text.matchAll(LOOK_UP)].map(([, name = ""]) => name)));
  expect([...registered].filter((name) => !lookedUp.has(name))).toEqual([]);
  expect([...forOthers].filter((name) => lookedUp.has(name))).toEqual([]);
  expect(forOthers.size).toBeGreaterThan(registered.size);
});
