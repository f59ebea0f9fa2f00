import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { appendServerConfig, init } from "./index";
import { MockDateContainer } from "./MockDateContainer";
import { fetchMockDateStart } from "./mockDate";

const route = "/api/mock-configuration";

test.each([
  ["entries", {}, /^1. Today is2026-03-02.*3. Claims are paid afterNO VALUE FOUND$/],
  ["nothing", { body: "null" }, /^$/],
  ["no content", { status: 204 }, /^Sorry that an error is occured as below\..*"status":204/],
  ["a web page", { body: "<h1>Sorry</h1>" }, /^Sorry that an error is occured as below\..*"message"/],
])("testers see the back end's response: %s", async (_what, fault, texts) => {
  await signIn();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ mockDateApiUrl: `http://localhost${route}` }));
  await simulateFault({ route, ...fault });
  const { container } = render(
    <Provider store={store}>
      <MockDateContainer />
    </Provider>,
  );
  act(() => void store.dispatch(fetchMockDateStart({ componentId: "Settings" })));
  expect(screen.queryByRole("progressbar")).not.toBeNull();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(container.textContent).toMatch(texts);
});
