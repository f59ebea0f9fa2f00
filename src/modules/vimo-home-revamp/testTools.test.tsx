/*
 * Draws the testers' section over a store with fixed state, presses its buttons by label and
 * checks what reached the simulated phone: dialogs, links, the clipboard and the tracker. `draw`
 * sets up everything anew, so a test can call it twice with different state if it calls `cleanup`
 * in between.
 */
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import type { AlertOptions } from "@/platform/dialogs/dialogs";
import { calls, simulate } from "@/platform/simulator";
import { VimoHomeTestSection } from "./components/VimoHomeTestSection";

/**
 * What a test can change in the state. Without `rawMessages` the message log is undefined, which
 * is the case of an empty log.
 */
interface Given {
  debugInSetting?: boolean;
  entityCode?: string;
  rawMessages?: object[];
}

function draw({ debugInSetting = true, entityCode = "DOD", rawMessages }: Given = {}): void {
  resetForTests();
  // The policy number contains a space, "&" and "=", to show that it's encoded in a link and can't
  // add a parameter of its own.
  const policy = { policyNumber: "EB 1&x=2", certificateNumber: "7", dependentNumber: "00", entityCode };
  const sfmc = { inbox: { messages: [], messagesCount: 3 }, inboxUnread: 2, rawMessages };
  reducerRegistry.register("system", "config", () => ({ systemDomain: "https://untrusted.example" }));
  reducerRegistry.register("vimo-home-revamp", "config", () => ({ debugInSetting }));
  reducerRegistry.register("vimo-home-revamp", "customer", () => ({ customer: { policies: [policy] } }));
  reducerRegistry.register("sfmc-push", "sfmc", () => sfmc);
  reducerRegistry.register("aktivo-onboarding", "aktivo", () => ({ aktivoUserId: "AK-1", refreshToken: "stored" }));
  // Has to follow the registrations and precede the render, so that the section finds its state in
  // the store.
  reducerRegistry.replaceReducers();
  render(<VimoHomeTestSection />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
}
afterEach(cleanup);

/**
 * A text as `name` must match the button's whole label, not just a part of it.
 */
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * Returns title and message of each alert so far, in the order in which they appeared.
 */
const alerts = () =>
  calls("dialogs").map(({ args }) => {
    const { title, message } = args[0] as AlertOptions;
    return [title, message];
  });
const links = () => calls("links").map(({ args }) => args[0]);

test("customers don't see the tools, and the top-up only shows for a group policy", () => {
  draw({ debugInSetting: false });
  expect(screen.queryAllByRole("button")).toEqual([]);
  // Removes the first section, so that the queries below only find buttons of the second.
  cleanup();
  draw({ entityCode: "LHK" });
  expect(screen.queryByRole("button", { name: /^Go Top Up/ })).toBeNull();
  // Tools for one system don't show on the other.
  expect(screen.queryByRole("button", { name: /^Request Google Play/ })).toBeNull();
  // Adding or removing a tool that shows for this state changes the count.
  expect(screen.getAllByRole("button")).toHaveLength(43);
});

test("the top-up page gets the policy's data, but no token if it isn't trusted", async () => {
  draw();
  press("Go Top Up Journey First EB Account");
  await waitFor(() => expect(links()).toHaveLength(1));
  const [link = ""] = links() as string[];
  // Parsing decodes the outer link once. The address inside `url` keeps its own encoding, so "EB
  // 1&x=2" reads `EB%201%26x%3D2` there.
  const query = new URL(link).searchParams;
  expect(query.get("url")).toBe(
    "https://untrusted.example/en/duvir/eb/vimo/top-up-journey?policy_number=EB%201%26x%3D2&entity_code=DOD&certificate_number=7&dependentNo=00&clientId=&env=app",
  );
  expect(query.get("headers.x-jov-context")).toBe("");
});

test("the inbox shows in three alerts, one after the other", async () => {
  // Answers each alert with its first button, "OK". Each answer opens the next alert, so all three
  // appear without further presses.
  simulate({ dialogs: { alert: 0 } });
  draw();
  press("GET SMFC Content");
  // The count is the stored `messagesCount`, 3, and not the length of the list, which is 0 here.
  expect(alerts()).toEqual([
    ["SFMC inbox", '{"messages":[],"messagesCount":3}'],
    ["SFMC inbox message count", "3"],
    ["SFMC unread inbox", "2"],
  ]);
});

test("copied logs contain no secrets, and an empty log isn't copied", () => {
  draw();
  press("Copy SFMC Raw Message Log");
  expect([alerts(), calls("clipboard")]).toEqual([[["No SFMC Message", ""]], []]);
  cleanup();
  draw({ rawMessages: [{ pushLink: "https://a.hk?token=abc" }] });
  press("Copy SFMC Raw Message Log");
  // The value of `token` is replaced by "XXX", and the rest of the message is copied unchanged.
  expect(calls("clipboard").at(-1)?.args).toEqual(['[{"pushLink":"https://a.hk?token=XXX"}]']);
});

// The last column is the link that opens, or undefined if nothing may open. "a.hk" is refused
// because it doesn't start with "http", while the capitals in "HTTPS" are accepted.
test.each([
  ["Http link", "Open Webpage", "HTTPS://a.hk/x?y=1", "vivuzizersit://vimo-webview?url=HTTPS%3A%2F%2Fa.hk%2Fx%3Fy%3D1"],
  ["Http link", "Open Webpage", "a.hk", undefined],
  ["Deeplink without scheme", "Open Deeplink", "vimo-e-hub/list", "vivuzizersit://vimo-e-hub/list"],
  ["Deeplink without scheme", "Open Deeplink", "", undefined],
  ["Linking.openURL", "Run Linking Open", "tel:123", "tel:123"],
])("%s: %s with %j", (field, button, typed, expected) => {
  draw();
  fireEvent.change(screen.getByPlaceholderText(field), { target: { value: typed } });
  press(button);
  expect(links()).toEqual(expected ? [expected] : []);
});

test("the tracker's operations show their results, and prefer typed credentials to stored ones", async () => {
  draw();
  const run = async (name: string) => {
    press(`Request ${name}`);
    // Waits for any alert, so it only suits the first request of a test. The later steps wait for
    // a certain text or call instead.
    await waitFor(() => expect(alerts().length).toBeGreaterThan(0));
    return alerts().at(-1)?.[1];
  };
  expect(await run("Get Connected Device")).toMatch(/^Request Get Connected Device -> Error .*hasn't started/);
  // The tracker has to be started before the authorization. The request above shows the error that
  // comes otherwise.
  press("Request Aktivo Init");
  await waitFor(() => expect(alerts().at(-1)?.[1]).toBe("Request Aktivo Init -> Success"));
  fireEvent.change(screen.getByLabelText("Aktivo Access Token"), { target: { value: "typed" } });
  press("Request Aktivo Auth");
  // Only the access token was typed. The user id and the refresh token still come from the store.
  await waitFor(() => expect(calls("tracker").at(-1)?.args).toEqual(["AK-1", "typed", "stored"]));
});
