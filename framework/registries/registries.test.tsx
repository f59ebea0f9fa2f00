import type { LogAppender } from "../log/types";
import { bindScreenInfo } from "../navigation/screenInfo";
import { ActionRegistry } from "./ActionRegistry";
import { DeepLinkActionRegistry } from "./DeepLinkActionRegistry";
import { LogRegistry } from "./LogRegistry";
import { SagaRegistry } from "./SagaRegistry";
import { ScreenRegistry } from "./ScreenRegistry";

test("a saga starts once until the registry is cleared", () => {
  const registry = new SagaRegistry();
  let started = 0;
  registry.setChangeListener(() => {
    started += 1;
  });
  const saga = function* () {};
  registry.register("system", "app", saga);
  registry.register("system", "app", saga);
  registry.register("other", "app", saga);
  expect(started).toBe(2);
  registry.clearAll();
  registry.register("system", "app", saga);
  expect(started).toBe(3);
});

test("an operation that a module has registered for itself isn't found without the module's name", () => {
  const registry = new ActionRegistry();
  registry.register("vimo-eb", "getToken", () => "module");
  expect(registry.getActionByName("getToken")).toBeUndefined();
  registry.register("", "getToken", () => "shared");
  expect(registry.getActionByName("getToken")?.({})).toBe("shared");
  expect(registry.getActionByName("constructor" as "getToken")).toBeUndefined();
});

test("the first of two screens with the same name is found, even if it's registered again", () => {
  const registry = new ScreenRegistry();
  const bind = (module: string, name: string) => bindScreenInfo(module, name)(() => null);
  const first = bind("vimo-eb", "list");
  const second = Object.assign(bind("vimo-eb", "list"), { screenId: "vimo-eb/list2" });
  registry.register(first);
  registry.register(second);
  const again = bind("vimo-eb", "list");
  registry.register(again);
  expect(registry.getScreenByModuleScreen("vimo-eb", "list")).toEqual({ id: "vimo-eb/list", component: again });

  const web = bind("vimo-webview", "vimoWebView");
  registry.register(web);
  expect(registry.getCustomWebViewScreen("vimo-eb", "none")?.component).toBe(web);
  expect(registry.getCustomWebViewScreen("vimo-eb", "list")?.component).toBe(again);
});

test.each([
  ["vivuzizersit://vimo-webview?url=x", true],
  ["vivuzizersit://vimo-eb/claimsubmit?a=1", true],
  ["vivuzizersit://vimo-eb/other", false],
  ["vimo-eb/claimsubmit", true],
])("%s has a handler: %s", (link, isAnswered) => {
  const registry = new DeepLinkActionRegistry();
  for (const key of ["vimo-webview", "vimo-eb/claimsubmit"]) registry.register(null, key, () => ({ type: key }));
  expect(registry.isLinkExists(link)).toBe(isAnswered);
});

test("a new appender restores those that a restart has removed", () => {
  const registry = new LogRegistry();
  const appender = (): LogAppender => ({ push: () => undefined, flush: () => undefined });
  const [console, insight] = [appender(), appender()];
  registry.register("main-logger-console", "Console", console);
  registry.clearAll();
  expect(registry.getAppenders()).toEqual([]);
  registry.register("main-logger-appinsight", "Insight", insight);
  expect(registry.getAppenders()).toEqual([console, insight]);
});
