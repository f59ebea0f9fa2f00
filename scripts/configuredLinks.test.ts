// Every link of the app's own scheme that the insurer's servers send leads somewhere.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { contentDocuments } from "@/sandbox/data/content/contentDocuments";
import { customers } from "@/sandbox/data/customers";
import { preLoginConfiguration } from "@/sandbox/data/preLoginConfiguration";
import { userConfiguration } from "@/sandbox/data/userConfiguration";
import { moduleList } from "@/src/modules/moduleList";
import { connectSandbox } from "./connectSandbox";

const ORIGIN = "http://localhost";
const SCHEME = "vivuzizersit://";

/** Links as records with a host, and as texts, at any depth. */
function linksIn(value: unknown): string[] {
  if (typeof value === "string") return value.startsWith(SCHEME) ? [value] : [];
  if (typeof value !== "object" || value === null) return [];
  const { host, pathname } = value as LinkTemplate;
  const own = typeof host === "string" && host && !host.includes(".") ? [deepLinkFormat({ host, pathname })] : [];
  return [...own, ...Object.values(value).flatMap(linksIn)];
}

function leadsSomewhere(link: string): boolean {
  const { host = "", pathname = "" } = deepLinkParse(link);
  const [screen = ""] = pathname.split("/").filter(Boolean);
  return deepLinkActionRegistry.isLinkExists(link) || screenRegistry.getScreenByModuleScreen(host, screen) !== null;
}

beforeEach(async () => {
  resetForTests();
  await connectSandbox();
  setModuleList(moduleList);
});

test.each(customers.map((customer) => [customer.loginId, customer] as const))("%s", async (_, customer) => {
  const configuration = userConfiguration(ORIGIN, customer, true);
  await loadModules(preLoginConfiguration(ORIGIN).moduleConfig);
  await loadModules(configuration.moduleConfig);
  const links = new Set([configuration, contentDocuments(ORIGIN)].flatMap(linksIn));
  expect(links.size).toBeGreaterThan(50);
  expect([...links].filter((link) => !leadsSomewhere(link))).toEqual([]);
});
