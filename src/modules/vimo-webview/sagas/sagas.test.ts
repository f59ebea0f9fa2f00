import { runSaga, stdChannel } from "redux-saga";
import { APP_START, BUILD_NUMBER_CHANGED } from "@/framework/actionTypes";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { screenRegistry } from "@/framework/registries";
import type { Action, Saga } from "@/framework/state";
import { registerScreen } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import { deepLinkToVimoWebView } from "../actions/deepLinkActions";
import { clearWebStoreSaga } from "./clearWebStoreSaga";
import { deepLinkSaga } from "./deepLinkSaga";

/** Runs the saga with this action. Returns the last word of each action type that it sends, such as "SUCCESS". */
async function play(saga: Saga, action: Action): Promise<string[]> {
  const channel = stdChannel();
  const outcomes: string[] = [];
  const dispatch = ({ type }: Action) => outcomes.push(type.split("_").at(-1) ?? "");
  runSaga({ channel, dispatch, getState: () => ({}) }, saga);
  channel.put(action);
  await new Promise((resolve) => setTimeout(resolve, 0));
  return outcomes;
}

test("a link fails if its screen isn't registered or its styles are invalid", async () => {
  const link = deepLinkToVimoWebView("Component1", "vivuzizersit://vimo-webview?url=https://a.hk", "app");
  expect(await play(deepLinkSaga, link)).toEqual(["FAILURE"]);

  const screen = bindScreenInfo("vimo-webview", "vimoWebView")(() => null);
  screenRegistry.register(screen);
  registerScreen(screen.screenId, () => screen);
  expect(await play(deepLinkSaga, link)).toEqual(["SUCCESS"]);
  const broken = deepLinkToVimoWebView("Component1", "vivuzizersit://vimo-webview?injectCss=%7B");
  expect(await play(deepLinkSaga, broken)).toEqual(["FAILURE"]);
});

test.each([BUILD_NUMBER_CHANGED, APP_START])("%s clears the pages' cookies", async (type) => {
  await play(clearWebStoreSaga, { type });
  expect(calls("webViews").map(({ name }) => name)).toEqual(["clearCookies"]);
});
