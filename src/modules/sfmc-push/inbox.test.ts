import { waitFor } from "@testing-library/react";
import { HOME_PAGE_LOADED, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { isDocumentOpen, openDocument } from "@/platform/media/documentViewer";
import { calls, simulate } from "@/platform/simulator";
import { writeText } from "@/platform/storage/files";
import { simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { fetchAllInboxMessages, markMessageWithIdRead } from "@/src/shared/notifications/actions/sfmcActions";
import { appendServerConfig, init } from "./index";
import * as selectors from "./selectors";
import { pushNotificationHandler } from "./services/pushNotificationHandler";
import { SFMC } from "./services/SFMC";

const route = "/phone/pushInbox";

const read = <T>(select: (state: RootState) => T) => select(store.getState());
const ids = () => read(selectors.getSfmcMessages).map(({ id }) => id);

/** Returns the number on the app's icon. */
const badge = () => calls("notifications").findLast(({ name }) => name === "setBadge")?.args[0];

async function loadHome(): Promise<void> {
  store.dispatch({ type: HOME_PAGE_LOADED });
  await waitFor(() => expect(ids()).not.toEqual([]));
}

async function refresh(): Promise<void> {
  store.dispatch(fetchAllInboxMessages());
  expect(read(selectors.getSfmcIsFetching)).toBe(true);
  await waitFor(() => expect(read(selectors.getSfmcIsFetching)).toBe(false));
}

beforeEach(async () => {
  await signIn();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ sfmc: {} }));
});

test("the home screen loads the customer's inbox", async () => {
  await loadHome();
  expect(ids()).toEqual(expect.arrayContaining(["receipt-missing", "claim-paid", "flu-jab"]));
  // One of them is 800 days old, the other one belongs to another customer.
  for (const id of ["welcome", "clinics-macau"]) expect(ids()).not.toContain(id);

  const unread = read(selectors.getSfmcInboxUnread);
  store.dispatch(markMessageWithIdRead("claim-paid"));
  store.dispatch(markMessageWithIdRead("unknown"));
  expect(read(selectors.getSfmcInboxUnread)).toBe(unread - 1);
  await waitFor(() => expect(badge()).toBe(unread - 1));
  // The service has stored that the message was read, so a refresh doesn't change the number.
  store.dispatch(fetchAllInboxMessages());
  await waitFor(() => expect(read(selectors.getSfmcIsFetching)).toBe(false));
  expect(read(selectors.getSfmcInboxUnread)).toBe(unread - 1);
});

test("a tap on a notification closes the document that covers the inbox", async () => {
  await writeText("/documents/Contract.pdf", "%PDF-1.4");
  await openDocument("/documents/Contract.pdf");
  expect(isDocumentOpen()).toBe(true);
  pushNotificationHandler.handlePushNotification({ userInteraction: true, data: {} });
  await waitFor(() => expect(isDocumentOpen()).toBe(false));
});

test("if the service fails, the messages on the phone stay, and an empty inbox doesn't count as loaded", async () => {
  await simulateFault({ route, status: 500 });
  await refresh();
  expect(read(selectors.getIsInboxMessageFetchedOnce)).toBe(false);

  await simulateFault({ route });
  await loadHome();
  expect(read(selectors.getIsInboxMessageFetchedOnce)).toBe(true);
  await simulateFault({ route, status: 500 });
  await refresh();
  simulate({ fail: { pushInbox: "not started" } });
  await refresh();
  expect(ids()).toContain("claim-paid");
});

test("a service that never responds doesn't hide the messages on the phone", async () => {
  await loadHome();
  jest.useFakeTimers();
  const refreshInbox = jest.spyOn(SFMC, "refreshInbox").mockReturnValue(new Promise(() => {}));
  store.dispatch(fetchAllInboxMessages());
  await jest.advanceTimersByTimeAsync(11_000);
  expect([read(selectors.getSfmcIsFetching), ids().includes("claim-paid")]).toEqual([false, true]);
  jest.useRealTimers();
  refreshInbox.mockRestore();
});

test("messages that arrive after the sign-out aren't shown", async () => {
  await simulateFault({ route, delay: 60 });
  store.dispatch({ type: HOME_PAGE_LOADED });
  store.dispatch({ type: SIGN_OUT_START });
  store.dispatch({ type: SIGN_OUT });
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(ids()).toEqual([]);
});
