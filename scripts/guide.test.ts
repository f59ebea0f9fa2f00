// Checks that the files and folders that the guides name exist.
import { readdirSync, readFileSync } from "node:fs";

const TOP = ["e2e", "framework", "net", "platform", "sandbox", "scripts", "src", "vimo-mobile-stylesheet"];

/** Matches the name of a file or folder, or the end of its path. */
const PLACE = /`((?:[\w.-]+\/)*[\w-]+(?:\.(?:tsx?|js|json)|\/))`/g;

test.each(["ARCHITECTURE.md", "src/modules/moduleList.ts"])("all files and folders that %s names exist", (guide) => {
  const inside = TOP.flatMap((top) => readdirSync(top, { recursive: true }).map((path) => `${top}/${path}`));
  const paths = [...readdirSync("."), ...inside].map((path) => `/${path}/`);
  const places = [...readFileSync(guide, "utf8").matchAll(PLACE)].map(([, place = ""]) => place);
  expect(places.length).toBeGreaterThan(10);
  const isThere = (place: string) => paths.some((path) => path.endsWith(`/${place.replace(/\/$/, "")}/`));
  expect(places.filter((place) => !isThere(place))).toEqual([]);
});
