// Checks that every app link from the insurer's servers opens something.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { contentDocuments } from "@/sandbox/data/content/contentDocuments";
import { type Customer, chanTaiMan, customers } from "@/sandbox/data/customers";
import { preLoginConfiguration } from "@/sandbox/data/preLoginConfiguration";
import { API_KEY } from "@/sandbox/data/serviceSettings";
import { userConfiguration } from "@/sandbox/data/userConfiguration";
import { inboxOf } from "@/sandbox/pushDelivery";
import { createSandbox } from "@/sandbox/server";
import { moduleList } from "@/src/modules/moduleList";
import { connectSandbox } from "./connectSandbox";

const ORIGIN = "http://localhost";
const SCHEME = "vivuzizersit://";

/** Returns the app links in a value, at any depth. They are strings, or records with a host. */
function linksIn(value: unknown): string[] {
  if (typeof value === "string") return value.startsWith(SCHEME) ? [value] : [];
  if (typeof value !== "object" || value === null) return [];
  const { host, pathname } = value as LinkTemplate;
  const own = typeof host === "string" && host && !host.includes(".") ? [deepLinkFormat({ host, pathname })] : [];
  return [...own, ...Object.values(value).flatMap(linksIn)];
}

function opensSomething(link: string): boolean {
  const { host = "", pathname = "" } = deepLinkParse(link);
  const [screen = ""] = pathname.split("/").filter(Boolean);
  return deepLinkActionRegistry.isLinkExists(link) || screenRegistry.getScreenByModuleScreen(host, screen) !== null;
}

const sandbox = createSandbox();

async function tokenOf({ loginId }: Customer): Promise<string> {
  const headers = { apikey: API_KEY, "x-jovhk-code": `${loginId}:${crypto.randomUUID()}` };
  return (await (await sandbox.request("/api/tokens/vimo/exchange", { headers })).json()).access_token;
}

const PAGE = /(?:http:\/\/localhost|(?<=href="))\/(?:web|chat|content\/pages)\/[^"\s<\\]*/g;
/** Matches app links in the HTML of pages: with the scheme, or without it in `data-link` and `goTo`. */
const LINK = /vivuzizersit:\/\/[^"'\s<\\]+|(?<=data-link="|goTo\(")[^"]+/g;

/** Resolves with the app links on the pages that `value` names, and on all pages that these link to. */
async function linksOnPages(value: unknown, customer: Customer): Promise<string[]> {
  const token = await tokenOf(customer);
  const { policyNumber = "" } = customer.policies.find(({ jovGoalPolicy }) => jovGoalPolicy === "Y") ?? {};
  const fill = (text: string) =>
    text
      .replaceAll("${language}", "en")
      .replaceAll("${token}", token)
      .replace(/\$?\{policyN(o|umber)\}/g, policyNumber)
      .replace(/\$?\{\w+\}/g, "")
      .replaceAll("&amp;", "&");
  const pages = new Set(JSON.stringify(value).match(PAGE)?.map(fill));
  const links: string[] = [];
  // This loop also visits the pages that it adds.
  for (const page of pages) {
    const reply = await sandbox.request(page, { headers: { authorization: `Bearer ${token}` } });
    if (!reply.headers.get("content-type")?.includes("html")) continue;
    const text = await reply.text();
    links.push(...(text.match(LINK) ?? []).map((link) => (link.startsWith(SCHEME) ? link : SCHEME + link)));
    for (const next of text.match(PAGE) ?? []) pages.add(fill(next));
  }
  return links;
}

beforeEach(async () => {
  resetForTests();
  await connectSandbox();
  setModuleList(moduleList);
});

test.each([
  ...customers.map((customer) => [customer.loginId, customer, false] as const),
  ["a tester", chanTaiMan, true] as const,
])("all links that %s receives open something", async (_, customer, isTester) => {
  const configuration = userConfiguration(ORIGIN, customer, isTester);
  await loadModules(preLoginConfiguration(ORIGIN).moduleConfig);
  await loadModules(configuration.moduleConfig);
  const sent = [configuration, contentDocuments(ORIGIN), inboxOf({ contactKey: customer.jovId }, [], ORIGIN)];
  const links = new Set([...linksIn(sent), ...(await linksOnPages(sent, customer))]);
  expect(links.size).toBeGreaterThan(50);
  expect([...links].filter((link) => !opensSomething(link))).toEqual([]);
});
