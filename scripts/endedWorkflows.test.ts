// Checks that all sagas end with the session. A saga that continues would keep the session's data in memory, and each
// lock of the app would add more.
import { END, type Task } from "redux-saga";
import { store } from "@/framework/store/storeIndex";
import { enterApp } from "./enterApp";

const mockStartedSagas: [name: string, task: Task][] = [];

jest.mock("redux-saga", () => {
  const sagas = jest.requireActual<typeof import("redux-saga")>("redux-saga");
  const runSaga = (...args: Parameters<typeof sagas.runSaga>) => {
    const task = sagas.runSaga(...args);
    mockStartedSagas.push([String(args[3]), task]);
    return task;
  };
  return { ...sagas, runSaga };
});

const running = () => mockStartedSagas.filter(([, task]) => task.isRunning()).map(([name]) => name);

test("all features' sagas end with the session", async () => {
  await enterApp();
  expect(running().length).toBeGreaterThan(50);
  store.dispatch(END);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(running()).toEqual([]);
}, 60_000);
