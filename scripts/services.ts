// Writes the tables in SERVICES.md: all settings of the sandbox's configurations that hold an address. Run it with
// `npx tsx scripts/services.ts`. It keeps the columns that are written by hand: the methods, and the file in the app.
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { groupBy } from "es-toolkit/array/groupBy";
import { Hono } from "hono";
import type { Env } from "../sandbox/browsers";
import { customers } from "../sandbox/data/customers";
import { preLoginConfiguration } from "../sandbox/data/preLoginConfiguration";
import { userConfiguration } from "../sandbox/data/userConfiguration";
import type { Routes } from "../sandbox/server";

const ORIGIN = "https://services.example";
const ROUTES = join(__dirname, "../sandbox/routes");
export const SERVICES_FILE = join(__dirname, "../SERVICES.md");

interface Setting {
  /** The setting's path, as code reads it. */
  name: string;
  /** The address in the sandbox, without the host. */
  path: string;
}

function settingsIn(value: unknown, name = ""): Setting[] {
  if (typeof value === "string") return value.startsWith(ORIGIN) ? [{ name, path: value.slice(ORIGIN.length) }] : [];
  if (typeof value !== "object" || value === null) return [];
  if (Array.isArray(value)) return value.flatMap((entry) => settingsIn(entry, `${name}[]`));
  return Object.entries(value).flatMap(([key, entry]) => settingsIn(entry, name ? `${name}.${key}` : key));
}

/** The public configuration, and those of all customers, with and without the features for testers. */
export const configurations = [
  preLoginConfiguration(ORIGIN),
  ...customers.flatMap((customer) => [false, true].map((isTester) => userConfiguration(ORIGIN, customer, isTester))),
];

function allSettings(): Setting[] {
  const all = configurations.flatMap(({ moduleConfig, ...others }) =>
    settingsIn({ ...others, ...moduleConfig.modules }),
  );
  const byName = new Map(all.map((setting) => [setting.name, setting]));
  return [...byName.values()].sort((a, b) => (a.name < b.name ? -1 : 1));
}

/** Returns true for addresses from which the app requests data. The others are pages, documents and pictures. */
const isService = ({ path }: Setting) => path.startsWith("/api/") && !path.endsWith(".pdf");

const routeFiles = readdirSync(ROUTES)
  .filter((file) => !file.includes(".test."))
  .map((file) => {
    const app = new Hono<Env>();
    const exported = Object.entries(require(join(ROUTES, file)) as Record<string, Routes>);
    for (const [name, register] of exported) if (name.endsWith("Routes")) register(app);
    return { file, routes: app.routes.map(({ method, path }) => ({ method, parts: path.split("/") })) };
  });

/**
 * Returns the file that defines a route. Ignores what the app fills in (in braces) or appends to the path. Any method
 * counts if none is given.
 */
export function routeFileOf(path: string, method?: string): string | undefined {
  const parts = path.split("/");
  const answers = (route: { method: string; parts: string[] }) =>
    (!method || route.method === method) &&
    parts.every((part, at) => part === route.parts[at] || part.includes("{") || route.parts[at]?.startsWith(":"));
  return routeFiles.find(({ routes }) => routes.some(answers))?.file;
}

/** Pads the cells like Biome's formatter. */
function drawTable(rows: string[][]): string {
  const widths = (rows[0] ?? []).map((_, column) => Math.max(...rows.map((row) => row[column]?.length ?? 0)));
  const draw = (cells: string[]) => `| ${cells.map((cell, column) => cell.padEnd(widths[column] ?? 0)).join(" | ")} |`;
  const [head, ...body] = rows.map(draw);
  return [head, draw(widths.map((width) => "-".repeat(width))), ...body].join("\n");
}

/** Matches a row in the table of services. */
export const SERVICE_ROW =
  /^\| `(?<name>.+?)` +\| (?<methods>\w+(, \w+)*|\?) +\| \[`(?<path>.+?)`\]\(.+?\) +\| (?<reader>.+?) +\|$/gm;

function drawServices(text: string): string {
  const known = new Map([...text.matchAll(SERVICE_ROW)].map(({ groups }) => [groups?.name, groups]));
  const rows = allSettings()
    .filter(isService)
    .map(({ name, path: address }) => {
      const [path = ""] = address.split("?");
      const { methods = "?", reader = "?" } = known.get(name) ?? {};
      return [`\`${name}\``, methods, `[\`${path}\`](sandbox/routes/${routeFileOf(path)})`, reader];
    });
  return drawTable([["Setting", "Method", "Route in the sandbox", "Response read by"], ...rows]);
}

function drawPages(): string {
  const names = allSettings()
    .filter((setting) => !isService(setting))
    .map(({ name }) => name.split(/[.[]/));
  const features = Object.entries(groupBy(names, ([feature = ""]) => feature));
  const settingsOf = (paths: string[][]) => [...new Set(paths.map(([, setting]) => `\`${setting}\``))].join(", ");
  const rows = features.map(([feature, paths]) => [`\`${feature}\``, settingsOf(paths)]);
  return drawTable([["Feature", "Settings"], ...rows]);
}

/** Returns the document with current tables. */
export function updateTables(text: string): string {
  const renew = (document: string, list: string, content: string) =>
    document.replace(new RegExp(`(?<=<!-- ${list} -->\n\n)[^]*?(?=\n\n<!-- end -->)`), () => content);
  return renew(renew(text, "services", drawServices(text)), "pages", drawPages());
}

if (require.main === module) writeFileSync(SERVICES_FILE, updateTables(readFileSync(SERVICES_FILE, "utf8")));
