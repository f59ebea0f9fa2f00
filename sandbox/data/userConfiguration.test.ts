import { customers } from "./customers";
import { userConfiguration } from "./userConfiguration";

type Found = [place: string, value: unknown];

/** Returns the value and everything in it, at any depth. */
function contents(value: unknown, place: string): Found[] {
  const inner = typeof value === "object" && value ? Object.entries(value) : [];
  return [[place, value], ...inner.flatMap(([key, part]) => contents(part, `${place}.${key}`))];
}

const configured = customers.flatMap((customer) =>
  contents(userConfiguration("https://jov.example", customer).moduleConfig.modules, customer.loginId),
);
const placesOf = (isFound: (value: unknown, place: string) => boolean) =>
  configured.filter(([place, value]) => isFound(value, place)).map(([place]) => place);

interface Link {
  host?: string;
  query?: { label?: unknown };
}

/**
 * Returns true for a link to a web page without a title. Links are records, or strings where a setting needs a string.
 */
function opensUntitledPage(value: unknown): boolean {
  if (typeof value === "string") return /^(\w+:\/\/)?vimo-webview\?/.test(value) && !/[?&]label=[^&]/.test(value);
  const { host, query } = (value ?? {}) as Link;
  return host === "vimo-webview" && !query?.label;
}

test("all links to web pages have a title", () => {
  expect(placesOf(opensUntitledPage)).toEqual([]);
});

// The app fills in placeholders only for pages that it shows itself, not for the phone's browser.
test("only links to pages in the app have a placeholder for the customer's id", () => {
  const isAddress = (value: unknown) => typeof value === "string" && /^https?:.*\$\{jovId\}/.test(value);
  expect(placesOf((value, place) => isAddress(value) && !place.endsWith(".url"))).toEqual([]);
});
