import type { UnknownAction } from "@reduxjs/toolkit";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import {
  fetchAllInboxMessagesFailure,
  fetchAllInboxMessagesRefreshSuccess,
  fetchAllInboxMessagesSuccess,
} from "@/src/shared/notifications/actions/sfmcActions";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { MessageList } from "./components/MessageList";
import { init } from "./index";
import * as messageTexts from "./messageTexts";

const messages = Array.from({ length: 500 }, (_, index) => ({
  id: `${index}`,
  subject: `Message ${index}`,
  message: "Text",
  category: "News",
  msgDate: new Date().toISOString(),
  pushLink: "",
  isRead: false,
})) as InboxMessage[];

beforeEach(() => {
  resetForTests();
  init();
  reducerRegistry.replaceReducers();
});
afterEach(cleanup);

const show = () =>
  render(
    <Provider store={store}>
      <MessageList tab="All" isShown />
    </Provider>,
  );

test("the inbox is shown as empty only after a refresh", () => {
  show();
  const shown = () => ({
    isAwaited: screen.queryByRole("progressbar") !== null,
    isEmpty: screen.queryByText("No new notifications") !== null,
    hasFailed: screen.queryByText("Reload") !== null,
  });
  const awaited = { isAwaited: true, isEmpty: false, hasFailed: false };
  const dispatch = (...actions: UnknownAction[]) => act(() => actions.forEach((action) => void store.dispatch(action)));
  expect(shown()).toEqual(awaited);
  dispatch(fetchAllInboxMessagesFailure());
  expect(shown()).toEqual({ isAwaited: false, isEmpty: false, hasFailed: true });
  fireEvent.click(screen.getByText("Reload"));
  expect(shown()).toEqual(awaited);
  dispatch(fetchAllInboxMessagesSuccess({ messages: [] }), fetchAllInboxMessagesRefreshSuccess());
  expect(shown()).toEqual({ isAwaited: false, isEmpty: true, hasFailed: false });
});

test("a tap on one of 500 messages opens it, removes its dot, and renders no other card again", async () => {
  store.dispatch(fetchAllInboxMessagesSuccess({ messages }));
  show();
  const dots = screen.getAllByTestId("unread").length;
  const drawn = jest.spyOn(messageTexts, "previewOf");
  await act(async () => {
    fireEvent.click(screen.getByText("Message 1"));
  });
  expect(drawn).toHaveBeenCalledTimes(1);
  expect(screen.getAllByTestId("unread")).toHaveLength(dots - 1);
  expect(calls("links").map(({ args }) => args[0])).toEqual(["vivuzizersit://sfmc-push/details?id=1"]);
});
