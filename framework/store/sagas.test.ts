import { END } from "redux-saga";
import { call, take } from "typed-redux-saga";
import { sagaRegistry } from "../registries";
import { resetForTests } from "../resetForTests";
import type { Saga } from "../state";
import { store } from "./storeIndex";

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(() => {
  resetForTests();
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
});
afterEach(() => jest.restoreAllMocks());

/** Restarts as the app does: all sagas end, and the features register theirs again. */
function restart(saga: Saga) {
  sagaRegistry.clearAll();
  store.dispatch(END);
  sagaRegistry.register("feature", "work", saga);
}

test("a saga that is busy during a restart doesn't continue beside the new one", async () => {
  const handled: string[] = [];
  let finish = () => {};
  const busy = new Promise<void>((resolve) => {
    finish = resolve;
  });
  function* saga() {
    for (;;) {
      const { type } = yield* take(["WORK", "SLOW_WORK"]);
      handled.push(type);
      if (type === "SLOW_WORK") yield* call(() => busy);
    }
  }
  sagaRegistry.register("feature", "work", saga);
  store.dispatch({ type: "SLOW_WORK" });
  restart(saga);
  finish();
  await nextTurn();

  store.dispatch({ type: "WORK" });
  expect(handled).toEqual(["SLOW_WORK", "WORK"]);
});

test("a busy saga that fails after a restart doesn't start again", async () => {
  let starts = 0;
  function* saga() {
    starts += 1;
    yield* take("WORK");
    yield* call(async () => {
      await nextTurn();
      throw new Error("too late");
    });
  }
  sagaRegistry.register("feature", "work", saga);
  store.dispatch({ type: "WORK" });
  restart(saga);
  await nextTurn();
  await nextTurn();
  expect(starts).toBe(2);
});

test("a saga that fails on an action handles the next one, and a finished saga stays finished", async () => {
  let taken = 0;
  let returned = 0;
  sagaRegistry.register("feature", "fails", function* () {
    yield* take("WORK");
    taken += 1;
    throw new Error("on an action");
  });
  sagaRegistry.register("feature", "returns", function* () {
    yield* take("WORK");
    returned += 1;
  });
  for (let count = 0; count < 5; count += 1) {
    await nextTurn();
    store.dispatch({ type: "WORK" });
  }
  expect([taken, returned]).toEqual([5, 1]);
});

test("a saga that fails at its first step restarts after growing pauses", async () => {
  jest.useFakeTimers();
  let starts = 0;
  sagaRegistry.register("feature", "broken", function* () {
    starts += 1;
    yield* call(() => {
      throw new Error("at once");
    });
  });
  const startsAfter = async (time: number) => {
    await jest.advanceTimersByTimeAsync(time);
    return starts;
  };
  expect(starts).toBe(3);
  expect(await startsAfter(99)).toBe(3);
  expect(await startsAfter(1)).toBe(4);
  expect(await startsAfter(199)).toBe(4);
  expect(await startsAfter(1)).toBe(5);
  await startsAfter(60_000);
  const before = starts;
  expect((await startsAfter(50_000)) - before).toBe(10);
  jest.useRealTimers();
});
