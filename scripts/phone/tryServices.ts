// The tables of the phone's services: what each asks of the phone, and what it makes of the answer.
//
//   tryServices({
//     clipboard: [
//       { when: "a text is copied", call: () => copyText("A1"), asks: [["ExpoClipboard.setStringAsync", "A1", {}]] },
//     ],
//   });
import { type Call, calls, simulate } from "./native";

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

async function outcome(call: () => unknown): Promise<unknown> {
  try {
    return await call();
  } catch (error) {
    return error;
  }
}

export function tryServices(services: Record<string, readonly Row[]>): void {
  for (const [service, rows] of Object.entries(services)) {
    const own = rows.filter(({ on = process.env.EXPO_OS }) => on === process.env.EXPO_OS);
    if (own.length === 0) continue;
    test.each(own)(`${service}: $when`, async ({ phone = {}, call, gives, asks }) => {
      simulate(phone);
      expect(await outcome(call)).toEqual(gives);
      if (asks) expect(calls()).toEqual(asks);
    });
  }
}
