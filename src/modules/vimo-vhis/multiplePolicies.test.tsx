import { render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { MultiplePoliciesScreen } from "./screens/MultiplePoliciesScreen";

test("nobody is asked to choose among no policies", () => {
  render(
    <Provider store={store}>
      <MultiplePoliciesScreen componentId="1" selectPolicy={{ en: "Choose a policy" }} />
    </Provider>,
  );
  screen.getByText("None of your policies is part of this programme.");
  expect(screen.queryByText("Choose a policy")).toBeNull();
});
