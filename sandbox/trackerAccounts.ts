// The customers' data on the tracker platform: steps, connected watches, accounts of its website, and sign-ins to the
// watches' makers.
import { type Browser, perBrowser } from "./browsers";
import { type Customer, customers, hoSukYi, ngWaiKeung } from "./data/customers";
import { dayOf } from "./days";

export type Watch = "garmin" | "fitbit" | "googlefitcloud";
type WatchStatus = "connected" | "revoked" | "disconnected";

export interface CountedHour {
  /** In ms since 1970. */
  start: number;
  steps: number;
}

export interface Account {
  /** Steps by source, then by the start of the hour. */
  hours: Map<string, Map<number, number>>;
  watches: Partial<Record<Watch, WatchStatus>>;
  /** The time of the last upload, by source. */
  uploads: Map<string, number>;
}

const HOUR = 60 * 60 * 1000;
export const DAILY_STEP_GOAL = 9000;
const DAYS_SHOWN = 7;

/** Returns the customer's id on the tracker platform. */
export const userIdOf = ({ jovId }: Customer): string => `AK-${jovId.slice(-4)}`;
export const ownerOfAccount = (userId: string): Customer | undefined =>
  customers.find((customer) => userIdOf(customer) === userId);

const empty = (): Account => ({ hours: new Map(), watches: {}, uploads: new Map() });

const accounts = perBrowser(
  () =>
    new Map<string, Account>([
      [userIdOf(ngWaiKeung), { ...empty(), watches: { garmin: "connected", fitbit: "revoked" } }],
    ]),
);

export function accountOf(browser: Browser, userId: string): Account {
  const all = accounts(browser);
  const account = all.get(userId) ?? empty();
  all.set(userId, account);
  return account;
}

/** Adds steps from a phone. An hour that is sent again replaces the earlier one. */
export function storeSteps(account: Account, source: string, hours: readonly CountedHour[]): void {
  const known = account.hours.get(source) ?? new Map<number, number>();
  account.hours.set(source, known);
  for (const { start, steps } of hours) known.set(start, steps);
  account.uploads.set(source, Date.now());
}

/** Returns made-up steps for a watch. Real watches send theirs to the platform without the phone. */
function stepsOfWatch(): CountedHour[] {
  const now = Date.now();
  const first = now - (now % HOUR) - DAYS_SHOWN * 24 * HOUR;
  return Array.from({ length: DAYS_SHOWN * 24 + 1 }, (_, index) => {
    const start = first + index * HOUR;
    const hour = new Date(start + 8 * HOUR).getUTCHours();
    const usual = hour < 7 ? 0 : 420 + ((start / HOUR) % 7) * 60;
    return { start, steps: Math.floor(usual * Math.min(1, (now - start) / HOUR)) };
  });
}

const names: Record<Watch, string> = { garmin: "Garmin", fitbit: "Fitbit", googlefitcloud: "Google Fit" };
const phones: Record<string, string> = { AppleHealth: "Apple Health", GoogleFit: "Google Fit" };

/** Returns all steps by source and hour. The pages add up the days, which depend on the phone's time zone. */
export function stepsOf({ hours, watches }: Account): { source: string; hours: CountedHour[] }[] {
  const fromPhones = [...hours].map(([source, counted]) => ({
    source: phones[source] ?? source,
    hours: [...counted].map(([start, steps]) => ({ start, steps })),
  }));
  const connected = (["garmin", "fitbit"] as const).filter((watch) => watches[watch] === "connected");
  return [...fromPhones, ...connected.map((watch) => ({ source: names[watch], hours: stepsOfWatch() }))];
}

/** Returns the number of days since `since` on which one device alone counted enough steps. Today doesn't count yet. */
export function daysReached(account: Account, since: number): number {
  const reached = stepsOf(account).flatMap(({ hours }) => {
    const days = new Map<string, number>();
    for (const { start, steps } of hours) days.set(dayOf(start), (days.get(dayOf(start)) ?? 0) + steps);
    return [...days].flatMap(([day, steps]) => (steps >= DAILY_STEP_GOAL ? [day] : []));
  });
  return new Set(reached.filter((day) => day >= dayOf(since) && day < dayOf(Date.now()))).size;
}

/** Returns the steps since the day of `time`, from the device that has counted most. */
export function stepsSince(account: Account, time: number): number {
  const counts = stepsOf(account).map(({ hours }) =>
    hours.reduce((sum, { start, steps }) => (dayOf(start) >= dayOf(time) ? sum + steps : sum), 0),
  );
  return Math.max(0, ...counts);
}

export const connectedWatches = ({ watches }: Account): string[] =>
  (Object.keys(names) as Watch[]).filter((watch) => watches[watch] === "connected").map((watch) => names[watch]);

// ---- accounts of the wellness website, which not all customers have ----

const registered = perBrowser(() => new Set([hoSukYi.jovId, ngWaiKeung.jovId]));

export const isRegistered = (browser: Browser, jovId: string): boolean => registered(browser).has(jovId);
export const register = (browser: Browser, jovId: string): unknown => registered(browser).add(jovId);

const refusedCustomers = perBrowser(() => new Set<string>());

export const recordRefusal = (browser: Browser, jovId: string): unknown => refusedCustomers(browser).add(jovId);
/** Creates an account if the customer was refused earlier for lack of one. */
export function registerIfRefused(browser: Browser, jovId: string): void {
  if (refusedCustomers(browser).delete(jovId)) register(browser, jovId);
}

// ---- partners' sign-ins that haven't ended ----

interface SignIn {
  userId: string;
  watch: Watch;
}

const signIns = perBrowser(() => new Map<string, SignIn>());

export function beginSignIn(browser: Browser, signIn: SignIn): string {
  const state = crypto.randomUUID();
  signIns(browser).set(state, signIn);
  return state;
}

/**
 * Ends a partner's sign-in, and connects the watch if the customer has allowed that. Returns undefined if the sign-in
 * has already ended.
 */
export function endSignIn(browser: Browser, state: string, isAllowed: boolean): SignIn | undefined {
  const signIn = signIns(browser).get(state);
  signIns(browser).delete(state);
  if (signIn && isAllowed) accountOf(browser, signIn.userId).watches[signIn.watch] = "connected";
  return signIn;
}
export const findSignIn = (browser: Browser, state: string): SignIn | undefined => signIns(browser).get(state);
