// `npm run build`: builds the bundles for Android, iOS and the web, as they ship.
import { readdirSync, readFileSync, statSync } from "node:fs";
import { rm } from "node:fs/promises";
import { join } from "node:path";
import { exportApp, root } from "./expo";

const TARGETS = ["android", "ios", "web"];
/** Test code, and the test back end, must not ship. */
const NOT_SHIPPED = /^\/?(e2e|sandbox|scripts)\//;

const folder = join(root, "dist/product");

interface SourceMap {
  sources: string[];
}

/** Returns the sources in a target's bundles, from their source maps. */
function sourcesOf(bundles: string): string[] {
  const maps = readdirSync(bundles).filter((name) => name.endsWith(".map"));
  return maps.flatMap((name) => (JSON.parse(readFileSync(join(bundles, name), "utf8")) as SourceMap).sources);
}

function check(target: string): void {
  const bundles = join(folder, "_expo/static/js", target);
  const sources = sourcesOf(bundles);
  if (!sources.includes("/index.ts"))
    throw new Error(`The source maps of the ${target} bundle don't list the app's sources.`);
  const forbidden = sources.filter((source) => NOT_SHIPPED.test(source));
  if (forbidden.length) throw new Error(`The ${target} bundle contains ${forbidden.join(", ")}.`);

  const files = readdirSync(bundles).filter((name) => !name.endsWith(".map"));
  const size = files.reduce((sum, name) => sum + statSync(join(bundles, name)).size, 0);
  console.log(`${target.padEnd(8)} ${(size / 1e6).toFixed(1)} MB`);
}

async function build() {
  console.log("Building the bundles of the three targets …");
  await rm(folder, { recursive: true, force: true });
  await exportApp(folder, ["--platform", "all", "--source-maps"], {
    settings: { SAMPLES: "", NODE_ENV: "production" },
  });
  for (const target of TARGETS) check(target);
}

build().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
