import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { connectSandbox, readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { PanelHost } from "../host/PanelHost";
import { simulate } from "../simulator";
import { appInstanceId, logEvent, setUserId } from "./analytics";
import { fetchRemoteConfig } from "./remoteConfig";
import { display, evaluate, initialize, setString } from "./surveys";
import { onceQueueEvent, runQueue } from "./waitingRoom";

beforeEach(connectSandbox);

const queue = { customerId: "c", queueId: "service", enqueueToken: "t", layout: "mobile", language: "en" };
const route = "/phone/waitingRoom/service";

describe("waiting room", () => {
  test.each(["Disabled", "Unavailable", "RestartedSession"])("the state %s ends the wait", async (state) => {
    await simulateFault({ route, body: { state } });
    expect(await runQueue(queue)).toEqual({ state, token: "" });
  });

  test("customers wait on the queue's page until it's their turn", async () => {
    const opened = jest.fn();
    onceQueueEvent("openingQueueView", opened);
    render(<PanelHost />);
    await simulateFault({ route, body: { state: "Waiting", before: 12 }, times: 1 });
    const run = runQueue(queue);
    await screen.findByText("12");
    expect(opened).toHaveBeenCalledTimes(1);
    expect(await act(() => run)).toMatchObject({ state: "Passed", token: expect.stringMatching(/^service-/) });
    expect(screen.queryByRole("dialog")).toBeNull();
  });

  test("customers who leave the queue's page are never let in", async () => {
    const left = jest.fn();
    const passed = jest.fn();
    onceQueueEvent("webViewClosed", left);
    render(<PanelHost />);
    await simulateFault({ route, body: { state: "Waiting", before: 1 }, times: 1 });
    runQueue(queue).then(passed);
    fireEvent.click(await screen.findByRole("button", { name: "Leave" }));
    expect(left).toHaveBeenCalledTimes(1);
    await new Promise((resolve) => setTimeout(resolve, 1800));
    expect(passed).not.toHaveBeenCalled();
  });

  test("a broken waiting room rejects, and a build without one lets everybody in", async () => {
    await simulateFault({ route, status: 500 });
    await expect(runQueue(queue)).rejects.toThrow("500");
    simulate({ buildSettings: { STAND_IN_URL: "" } });
    expect(await runQueue(queue)).toEqual({ state: "Disabled", token: "" });
  });
});

describe("surveys", () => {
  test("the question is shown once, and only after an evaluation that passed", async () => {
    render(<PanelHost />);
    await act(() => display("SI_1"));
    expect(screen.queryByRole("dialog")).toBeNull();

    setString("Q_Language", "ZH-T");
    await evaluate("SI_1");
    await act(() => display("SI_1"));
    expect(screen.getByRole("dialog", { name: /今天使用/ })).toBeTruthy();
    fireEvent.click(screen.getByRole("button", { name: "4 / 5" }));
    await waitFor(async () =>
      expect(await readSandbox("/sandbox/services")).toContainEqual(
        expect.objectContaining({ name: "answers", content: expect.objectContaining({ score: 4 }) }),
      ),
    );

    await evaluate("SI_1");
    await act(() => display("SI_1"));
    expect(screen.queryByRole("dialog")).toBeNull();
  });

  test("initialize resolves even while the service is down", async () => {
    await simulateFault({ route: "/phone/*", status: 500 });
    await initialize("brand", "project", "");
  });
});

test("remote parameters are requested again when they are too old, and a failure rejects", async () => {
  const parameters = await fetchRemoteConfig(3600);
  expect(parameters).toMatchObject({ home_offers: "baseline" });
  await simulateFault({ route: "/phone/remoteConfig", status: 500 });
  expect(await fetchRemoteConfig(3600)).toEqual(parameters);
  await expect(fetchRemoteConfig(0)).rejects.toThrow("500");
});

test("events contain the customer's id", async () => {
  setUserId("J1");
  await logEvent("click", { label: "Home" });
  expect(await readSandbox("/sandbox/services")).toEqual([
    expect.objectContaining({
      service: "analytics",
      name: "click",
      content: expect.objectContaining({ userId: "J1" }),
    }),
  ]);
});

test("an installation keeps its id, even with simultaneous calls", async () => {
  const [first, second] = await Promise.all([appInstanceId(), appInstanceId()]);
  expect(first).toMatch(/^[0-9a-f-]{36}$/);
  expect([second, await appInstanceId()]).toEqual([first, first]);
});
