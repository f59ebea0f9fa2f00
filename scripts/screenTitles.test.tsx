// Every screen needs a title, even if a link opens it by its name alone. The exceptions have the title `null`.
import { cleanup, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import type { ScreenTitle } from "@/framework/navigation/screenInfo";
import { screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { TopNavBar } from "@/framework/wrappers/TopNavBar";
import { chanTaiMan } from "@/sandbox/data/customers";
import { preLoginConfiguration } from "@/sandbox/data/preLoginConfiguration";
import { userConfiguration } from "@/sandbox/data/userConfiguration";
import { moduleList } from "@/src/modules/moduleList";
import { connectSandbox } from "./connectSandbox";

const ORIGIN = "http://localhost";

function drawnTitle(title?: ScreenTitle): string | null | undefined {
  render(
    <Provider store={store}>
      <TopNavBar componentId="Component1" ownTitle={title}>
        {() => null}
      </TopNavBar>
    </Provider>,
  );
  const text = screen.queryByRole("heading")?.textContent;
  cleanup();
  return text;
}

test("each screen has a title in both languages, or needs none", async () => {
  resetForTests();
  await connectSandbox();
  setModuleList(moduleList);
  for (const feature of moduleList.values()) feature.registerPersistedReducer?.();
  await loadModules(preLoginConfiguration(ORIGIN).moduleConfig);
  // Testers have more features than customers.
  await loadModules(userConfiguration(ORIGIN, chanTaiMan, true).moduleConfig);
  const screens = ["system", ...moduleList.keys()].flatMap((name) => [...screenRegistry.getScreensByModule(name)]);
  expect(screens.length).toBeGreaterThan(70);

  const nameless = ["en", "zh"].flatMap((language) => {
    store.dispatch({ type: USER_CHANGE_LOCALE, payload: language });
    return screens
      .filter(([, { component }]) => component.title !== null && !drawnTitle(component.title))
      .map(([id]) => `${id} in ${language}`);
  });
  expect(nameless).toEqual([]);
});
