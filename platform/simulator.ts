// The one door through which tests, and people in the browser, play the phone: they set what the
// services answer, raise events and read which calls the app made. Phone files don't use it.
import { Listeners } from "./listeners";

/** Each service declares its own part by declaration merging and hands in its defaults when it reads. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the services
export interface PhoneAnswers {}

/** Events by name, with what they carry. Each service declares its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the services
export interface PhoneEvents {}

type DeepPartial<T> = T extends (...args: never[]) => unknown
  ? T
  : T extends object
    ? { [K in keyof T]?: DeepPartial<T[K]> }
    : T;

export type PhoneEvent = { [K in keyof PhoneEvents]: { type: K } & PhoneEvents[K] }[keyof PhoneEvents];

export interface PhoneCall {
  service: string;
  name: string;
  args: unknown[];
}

type Patch = DeepPartial<PhoneAnswers> & { fail?: Record<string, string> };

const MAX_RECORDS = 1000;

let played: Record<string, unknown> = {};
let failures = new Map<string, string>();
let recorded: PhoneCall[] = [];
const listeners = new Map<string, Listeners<never>>();
const resets = new Set<() => void>();

/** Plain objects, also those of another window: the page around the phone's frame plays the phone too. */
function isRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== "object" || value === null || Array.isArray(value)) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

function merged(base: unknown, patch: unknown): unknown {
  if (!isRecord(base) || !isRecord(patch)) return patch;
  const result = { ...base };
  for (const [key, value] of Object.entries(patch)) result[key] = merged(result[key], value);
  return result;
}

/** Sets answers, and with `fail` the message with which a service's next call rejects. */
export function simulate({ fail, ...patch }: Patch): void {
  played = merged(played, patch) as Record<string, unknown>;
  for (const [service, message] of Object.entries(fail ?? {})) failures.set(service, message);
}

/** Raises an event of the phone. */
export function emit(event: PhoneEvent): void {
  listeners.get((event as { type: string }).type)?.call(event as never);
}

/** What the app asked of the phone, oldest first. */
export function calls(service?: string): readonly PhoneCall[] {
  return service ? recorded.filter((call) => call.service === service) : recorded;
}

/** Every service back to its first state. */
export function resetPhone(): void {
  played = {};
  failures = new Map();
  recorded = [];
  for (const reset of resets) reset();
}

const phone = { simulate, emit, calls, resetPhone };

declare global {
  interface Window {
    /** Only in LOCAL builds. */
    phone?: typeof phone;
  }
}

export function installSimulator(): void {
  window.phone = phone;
}

// ---- for the browser's service files ----

/** A service's answers: its defaults with what was played laid over them. */
export function answers<K extends keyof PhoneAnswers>(service: K, defaults: PhoneAnswers[K]): PhoneAnswers[K] {
  const patch = played[service as string];
  return patch === undefined ? defaults : (merged(defaults, patch) as PhoneAnswers[K]);
}

/** Notes a call. Throws when the service was told to fail at its next one. */
export function record(service: string, name: string, ...args: unknown[]): void {
  recorded.push({ service, name, args });
  if (recorded.length > MAX_RECORDS) recorded.shift();
  const failure = failures.get(service);
  if (failure === undefined) return;
  failures.delete(service);
  throw new Error(failure);
}

/** Listens to an event that `emit` raises. */
export function onPhoneEvent<K extends keyof PhoneEvents>(type: K, listener: (event: PhoneEvents[K]) => void) {
  const ofType = listeners.get(type as string) ?? new Listeners<never>();
  listeners.set(type as string, ofType);
  return ofType.add(listener as (event: never) => void);
}

/** For services that keep state of their own: runs at each `resetPhone`. */
export function onReset(reset: () => void): void {
  resets.add(reset);
}
