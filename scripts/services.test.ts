// SERVICES.md names every service, and nothing that no longer exists.
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { moduleList } from "@/src/modules/moduleList";
import { configurations, routeFileOf, SERVICE_ROW, SERVICES_FILE, updateTables } from "./services";

const text = readFileSync(SERVICES_FILE, "utf8");

test("the tables hold every setting with an address. `npx tsx scripts/services.ts` updates them", () => {
  expect(updateTables(text)).toBe(text);
  // New rows have "?" in the columns that are written by hand: the methods, and the file that reads the response.
  expect(text.match(/^.*\| \? +\|.*$/gm)).toBeNull();
  const services = [...text.matchAll(SERVICE_ROW)].map(({ groups }) => groups);
  expect(services.length).toBeGreaterThan(50);
  const isWrong = ({ methods = "", path = "" } = {}) =>
    !methods.split(", ").every((method) => routeFileOf(path, method));
  expect(services.filter(isWrong)).toEqual([]);
});

test("the files, routes and settings that it names exist", () => {
  const isMissing = (name: string) => {
    if (/^(net|platform|sandbox|scripts|src)\//.test(name)) return !existsSync(join(dirname(SERVICES_FILE), name));
    if (name.startsWith("/api/")) return !routeFileOf(name);
    const [feature = "", setting = ""] = name.split(/[.[]/);
    const known = configurations.map(({ moduleConfig }) => moduleConfig.modules[feature]).filter(Boolean);
    return known.length > 0 && setting !== "" && !known.some((settings) => settings?.[setting] !== undefined);
  };
  const names = [...text.matchAll(/`([^`\n]+)`|(?<=\]\()([^#)]+)/g)].map(([, name, link = ""]) => name ?? link);
  expect(names.length).toBeGreaterThan(200);
  expect(names.filter(isMissing)).toEqual([]);
});

test("its example configurations are JSON, and name features that exist", () => {
  const examples = [...text.matchAll(/```json\n(.*?)```/gs)].map(([, example = ""]) => JSON.parse(example));
  const names = examples.flatMap(({ moduleConfig }) => Object.keys(moduleConfig?.modules ?? {}));
  expect(names.length).toBeGreaterThan(5);
  expect(names.filter((name) => !moduleList.has(name))).toEqual([]);
});
