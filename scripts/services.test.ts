// Whether SERVICES.md tells of every service, and of nothing that has gone.
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { moduleList } from "@/src/modules/moduleList";
import { configurations, DOCUMENT, renewLists, routeFileOf } from "./services";

const text = readFileSync(DOCUMENT, "utf8");

test("the lists hold every setting with an address. `npx tsx scripts/services.ts` draws them anew", () => {
  expect(renewLists(text)).toBe(text);
  // Who reads the answer is written by hand.
  expect(text.match(/^.*, read by \?$/gm)).toBeNull();
});

test("the files, routes and settings that it names exist", () => {
  const isMissing = (name: string) => {
    if (/^(net|platform|sandbox|scripts|src)\//.test(name)) return !existsSync(join(dirname(DOCUMENT), name));
    if (name.startsWith("/api/")) return !routeFileOf(name);
    const [feature = "", setting = ""] = name.split(/[.[]/);
    const known = configurations.map(({ moduleConfig }) => moduleConfig.modules[feature]).filter(Boolean);
    return known.length > 0 && setting !== "" && !known.some((settings) => settings?.[setting] !== undefined);
  };
  const names = [...text.matchAll(/`([^`\n]+)`/g)].map(([, name = ""]) => name);
  expect(names.length).toBeGreaterThan(200);
  expect(names.filter(isMissing)).toEqual([]);
});

test("the answers that it gives as examples can be read, and name features that exist", () => {
  const answers = [...text.matchAll(/```json\n(.*?)```/gs)].map(([, answer = ""]) => JSON.parse(answer));
  const names = answers.flatMap(({ moduleConfig }) => Object.keys(moduleConfig.modules));
  expect(names.length).toBeGreaterThan(5);
  expect(names.filter((name) => !moduleList.has(name))).toEqual([]);
});
