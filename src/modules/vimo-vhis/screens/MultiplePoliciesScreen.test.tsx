// Tests what a press on a policy of the step bonus opens.
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { PolicyListProps } from "@/src/shared/policies/PolicyList";
import type { SectionProps } from "@/src/shared/policies/PolicyListSection";
import { fetchVhisDisclaimStateSuccess } from "@/src/shared/stepBonus/actions/consentActions";
import { vhisDisclaimerReducer } from "../reducers/vhisDisclaimerReducer";
import { MultiplePoliciesScreen } from "./MultiplePoliciesScreen";

/** Renders a heading, and a section with a card for each policy that the list includes. */
jest.mock("@/src/shared/policies/PolicyList", () => {
  const Section = ({ includePolicyNumbers = ["any"], onPressPolicy }: Partial<SectionProps>) =>
    includePolicyNumbers.map((id) => (
      <button key={id} type="button" onClick={() => onPressPolicy?.(id)}>
        {id}
      </button>
    ));
  const PolicyList = ({ renderPolicyCards }: PolicyListProps) =>
    renderPolicyCards?.([<Section key="heading" />, <Section key="cards" />]);
  return { PolicyList };
});

const intro = "vivuzizersit://vimo-vhis/intro";
const membership = "vivuzizersit://vimo-vhis/membership?policyNumber=1&entityCode=LHK";
const own = { policyNumber: "1", entityCode: "LHK" };

test.each<[string, policies: unknown, link: string]>([
  ["has joined with the smaller plan", [{ policyNumber: "2" }, { ...own, isAcceptedJovGoalTnc: true }], membership],
  ["has joined with the larger plan", [{ ...own, isAcceptedCorvelTnc: true }], membership],
  ["hasn't joined", [{ ...own, isAcceptedTivaraTnc: true }], intro],
  ["hasn't joined, unlike another one", [{ ...own, policyNumber: "2", isAcceptedJovGoalTnc: true }], intro],
  ["is part of an invalid document", { 1: { ...own, isAcceptedJovGoalTnc: true } }, intro],
])("a press opens the right page for a policy that %s", (_which, policies, link) => {
  resetForTests();
  reducerRegistry.register("vimo-vhis", "vhisDisclaimer", vhisDisclaimerReducer);
  reducerRegistry.replaceReducers();
  store.dispatch(fetchVhisDisclaimStateSuccess({ policies } as ConsentDocument));
  render(
    <Provider store={store}>
      <MultiplePoliciesScreen componentId="Component1" myPrivilegesJovGoalPolicies={[{ policyNumber: "1" }]} />
    </Provider>,
  );
  fireEvent.click(screen.getByRole("button"));
  expect(calls("links").map(({ args }) => args[0])).toEqual([link]);
});

test("without policies, a notice replaces the list", () => {
  render(
    <Provider store={store}>
      <MultiplePoliciesScreen componentId="Component1" myPrivilegesJovGoalPolicies={[]} />
    </Provider>,
  );
  screen.getByText("None of your policies is part of this programme.");
});
