// The tables of the phone's services: what each asks of the phone, and what it makes of the answer.
//
//   tryServices({
//     clipboard: [
//       { when: "a text is copied", call: () => copyText("A1"), asks: [["ExpoClipboard.setStringAsync", "A1", {}]] },
//     ],
//   });
import { endProcess } from "./appProcess";
import { type Call, calls, resetPhone, simulate } from "./native";

export interface Row {
  when: string;
  /** On both systems without it. */
  on?: "android" | "ios";
  /** See `simulate`. */
  phone?: Record<string, unknown>;
  call(): unknown;
  /** What the service answers. An error: it rejects with such a one. */
  gives?: unknown;
  /** What it has asked of the phone, in this order. */
  asks?: Call[];
}

type Services = Record<string, readonly Row[]>;

/** This system's, by the names of their tests. */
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
 * The test's file once more, in a process of its own. What our files and the packages have learned of the phone they
 * keep as long as the process lives, so a row would lean on those before it.
 */
function restart(): Map<string, Row> {
  const all = new Map<string, Row>();
  const tryServices = (services: Services) => {
    for (const [name, row] of rowsOf(services)) all.set(name, row);
  };
  endProcess();
  jest.doMock("./tryServices", () => ({ tryServices }));
  const { test } = globalThis;
  Object.assign(globalThis, { test: noTest });
  require(expect.getState().testPath as string);
  Object.assign(globalThis, { test });
  resetPhone();
  return all;
}

export function tryServices(services: Services): void {
  for (const [name] of rowsOf(services)) {
    test(name, async () => {
      const { phone = {}, call, gives, asks } = restart().get(name) as Row;
      simulate(phone);
      expect(await outcome(call)).toEqual(gives);
      if (asks) expect(calls()).toEqual(asks);
    });
  }
}
