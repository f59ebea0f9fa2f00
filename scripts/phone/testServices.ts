// Tests the phone's services with tables: which native functions each service calls, and what it returns.
//
//   testServices({
//     clipboard: [
//       {
//         when: "a text is copied",
//         call: () => copyText("A1"),
//         nativeCalls: [["ExpoClipboard.setStringAsync", "A1", {}]],
//       },
//     ],
//   });
import { endProcess } from "./appProcess";
import { type Call, calls, resetPhone, simulate } from "./native";

export interface Row {
  when: string;
  /** The system to test on. By default, both. */
  on?: "android" | "ios";
  /** Changes for the phone, as in `simulate`. */
  phone?: Record<string, unknown>;
  call(): unknown;
  /** The expected result. If it's an error, the service must reject with an equal one. */
  returns?: unknown;
  /** The expected calls of native functions, in this order. */
  nativeCalls?: Call[];
}

type Services = Record<string, readonly Row[]>;

/** Returns the rows for this system, with the names of their tests. */
const rowsOf = (services: Services): [name: string, row: Row][] =>
  Object.entries(services).flatMap(([service, rows]) =>
    rows
      .filter(({ on = process.env.EXPO_OS }) => on === process.env.EXPO_OS)
      .map((row): [string, Row] => [`${service}: ${row.when}`, row]),
  );

async function outcome(call: () => unknown): Promise<unknown> {
  try {
    return await call();
  } catch (error) {
    return error;
  }
}

const noTest = Object.assign(() => undefined, { each: () => () => undefined });

/**
 * Loads the test file again in a new process, and returns its rows. Our files and the packages remember what they know
 * about the phone until the process ends, so rows would otherwise depend on earlier ones.
 */
function restart(): Map<string, Row> {
  const all = new Map<string, Row>();
  const collectServices = (services: Services) => {
    for (const [name, row] of rowsOf(services)) all.set(name, row);
  };
  endProcess();
  jest.doMock("./testServices", () => ({ testServices: collectServices }));
  const { test } = globalThis;
  Object.assign(globalThis, { test: noTest });
  require(expect.getState().testPath as string);
  Object.assign(globalThis, { test });
  resetPhone();
  return all;
}

export function testServices(services: Services): void {
  for (const [name] of rowsOf(services)) {
    test(name, async () => {
      const { phone = {}, call, returns, nativeCalls } = restart().get(name) as Row;
      simulate(phone);
      expect(await outcome(call)).toEqual(returns);
      if (nativeCalls) expect(calls()).toEqual(nativeCalls);
    });
  }
}
