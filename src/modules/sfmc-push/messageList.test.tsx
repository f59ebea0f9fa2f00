import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { fetchAllInboxMessagesSuccess } from "./actions/sfmcActions";
import { MessageList } from "./components/MessageList";
import * as inboxTabs from "./inboxTabs";
import { init } from "./index";
import type { InboxMessage } from "./types";

const messages = Array.from({ length: 500 }, (_, index) => ({
  id: `${index}`,
  subject: `Message ${index}`,
  message: "Text",
  category: "News",
  msgDate: new Date().toISOString(),
  pushLink: "",
  isRead: false,
})) as InboxMessage[];

test("a tap on one of 500 messages opens it, takes its dot, and draws no other again", async () => {
  resetForTests();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(fetchAllInboxMessagesSuccess({ messages }));
  render(
    <Provider store={store}>
      <MessageList tab="All" isShown />
    </Provider>,
  );
  const dots = screen.getAllByTestId("unread").length;
  const drawn = jest.spyOn(inboxTabs, "previewOf");
  await act(async () => {
    fireEvent.click(screen.getByText("Message 1"));
  });
  expect(drawn).toHaveBeenCalledTimes(1);
  expect(screen.getAllByTestId("unread")).toHaveLength(dots - 1);
  expect(calls("links").map(({ args }) => args[0])).toEqual(["vivuzizersit://sfmc-push/details?id=1"]);
});
