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
  ["joined with the smaller plan", [{ policyNumber: "2" }, { ...own, isAcceptedJovGoalTnc: true }], membership],
  ["joined with the larger plan", [{ ...own, isAcceptedCorvelTnc: true }], membership],
  ["known, and not joined", [{ ...own, isAcceptedTivaraTnc: true }], intro],
  ["not the one that has joined", [{ ...own, policyNumber: "2", isAcceptedJovGoalTnc: true }], intro],
  ["among consents that aren't a list", { 1: { ...own, isAcceptedJovGoalTnc: true } }, intro],
])("a policy that is %s", (_which, policies, link) => {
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

test("nobody is asked to choose among no policies", () => {
  render(
    <Provider store={store}>
      <MultiplePoliciesScreen componentId="Component1" myPrivilegesJovGoalPolicies={[]} />
    </Provider>,
  );
  screen.getByText("None of your policies is part of this programme.");
});
