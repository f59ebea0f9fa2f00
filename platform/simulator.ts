// Simulates the phone, for tests and in the browser. Tests and the panel beside the phone set the services' answers,
// raise events, and read the app's calls. If a file has a `.web` version, only that version uses the simulator.
import { Listeners } from "./listeners";

/**
 * The simulated answers of each service. Services add their part by declaration merging, and pass the defaults to
 * `getSimulatedAnswers`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the services
export interface SimulatedAnswers {}

/** The phone's events by name, with their fields. Services add their part by declaration merging. */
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

type Patch = DeepPartial<SimulatedAnswers> & { fail?: Record<string, string> };

const MAX_RECORDS = 1000;

let simulated: Record<string, unknown> = {};
let failures = new Map<string, string>();
let recorded: PhoneCall[] = [];
const listeners = new Map<string, Listeners<never>>();
const resets = new Set<() => void>();

/**
 * Returns true for plain objects, also from another window: the page around the phone's frame uses the simulator, too.
 */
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

/**
 * Changes the answers of services. `fail` holds error messages by service: the service's next call fails with that
 * message.
 */
export function simulate({ fail, ...patch }: Patch): void {
  simulated = merged(simulated, patch) as Record<string, unknown>;
  for (const [service, message] of Object.entries(fail ?? {})) failures.set(service, message);
}

/** Raises an event, as the phone would. */
export function emit(event: PhoneEvent): void {
  listeners.get((event as { type: string }).type)?.call(event as never);
}

/** Returns the app's calls to one service, or to all of them, oldest first. */
export function calls(service?: string): readonly PhoneCall[] {
  return service ? recorded.filter((call) => call.service === service) : recorded;
}

/** Resets all services to their first state, and deletes the recorded calls. */
export function resetPhone(): void {
  simulated = {};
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

/** Returns a service's answers: the defaults, with the simulated ones laid over them. */
export function getSimulatedAnswers<K extends keyof SimulatedAnswers>(
  service: K,
  defaults: SimulatedAnswers[K],
): SimulatedAnswers[K] {
  const patch = simulated[service as string];
  return patch === undefined ? defaults : (merged(defaults, patch) as SimulatedAnswers[K]);
}

/** Records a call. Throws if `simulate` made the service's next call fail. */
export function recordCall(service: string, name: string, ...args: unknown[]): void {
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

/** Calls `reset` at each `resetPhone`. For services that hold state of their own. */
export function onReset(reset: () => void): void {
  resets.add(reset);
}
