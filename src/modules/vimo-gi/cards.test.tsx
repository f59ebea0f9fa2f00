/*
 * Renders the two general-insurance card sections against the real store, with reducers that
 * return fixed settings and policies. `draw` reduces the page to a short string of headings and
 * plans, so one comparison checks the grouping, order, counts and visibility together.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { WindowProvider } from "@/platform/device/os";
import type { PolicySectionRef } from "@/src/shared/policies/getSectionState";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { GiPolicySection, RenewalPolicySection } from "./cards";

/**
 * Spread into each policy before its own fields, so a test policy can override them, as policy 4
 * does with its role.
 */
const own = { entityCode: "GHK", partyRoleCd: ["OWN"] };
const policy = (id: string, policyCategory: string, fields: object = {}): Policy => ({
  id,
  policyNumber: id,
  policyCategory,
  policyName: { en: `Plan ${id}` },
  ...own,
  ...fields,
});

/**
 * The entries are deliberately out of order, and LAST has no `order`, so the test can tell sorting
 * from the order of the settings.
 */
const policyCategory = [{ category: "LAST" }, { category: "CAR", order: 2 }, { category: "HOME", order: 1 }].map(
  (entry) => ({ ...entry, label: { en: entry.category } }),
);
const list = [
  policy("1", "CAR", { hasSubmittedRenewalRequest: "Y" }),
  policy("2", "LAST", { isLapsedPolicy: "Y" }),
  policy("3", "CAR", { hasSubmittedRenewalRequest: "N" }),
  policy("4", "HOME", { partyRoleCd: ["INS"], trusteeFlag: "N", insuredAccessFlag: "N" }),
  policy("5", "UNKNOWN"),
];

beforeEach(() => {
  // Resets first, so that the reducers registered below aren't removed again. They take effect in
  // the store with `replaceReducers`.
  resetForTests();
  // Both features get the same list, so any difference in the results comes from the section or
  // the feature id.
  const policies = { policyListMap: { mypolicy: list, policyrenewal: list } };
  reducerRegistry.register("vimo-gi", "config", () => ({ policyCategory }));
  reducerRegistry.register("vimo-gi", "policy", () => policies);
  reducerRegistry.replaceReducers();
});

function draw(Section: typeof GiPolicySection, featureId: string) {
  const onPressPolicy = jest.fn();
  const sections: PolicySectionRef[] = [];
  // React may also call a ref with null, for example on unmounting; such calls are ignored.
  const onRef = (section?: unknown) => section && sections.push(section as PolicySectionRef);
  const { container } = render(
    <Provider store={store}>
      <Section {...{ featureId, onPressPolicy, onRef }} componentId="1" />
    </Provider>,
    { wrapper: WindowProvider },
  );
  // Keeps only headings with a count, plan names and the renewal heading, in page order. Other
  // text on the cards doesn't affect the tests.
  const texts = container.textContent?.match(/[A-Z]+ \(\d\)|Plan \d|Payment Processing/g);
  return { texts: texts?.join(", "), onPressPolicy, section: sections[0] as PolicySectionRef };
}

test("groups are sorted by their order, and `onPressPolicy` gets the policy without a plan", () => {
  const { texts, onPressPolicy } = draw(GiPolicySection, "mypolicy");
  // HOME has order 1, CAR has 2, and LAST without one comes at the end. Policy 4 is counted under
  // HOME but its plan isn't shown, and policy 5 has no configured category and doesn't appear.
  expect(texts).toBe("HOME (1), CAR (2), Plan 1, Plan 3, LAST (1), Plan 2");
  fireEvent.click(screen.getByText("Plan 1"));
  expect(onPressPolicy).toHaveBeenCalledWith("1", "GHK", undefined);
});

test("renewed policies are in a section of their own and can't be pressed, and a list with no others counts as empty", () => {
  // Policy 1 has a submitted renewal, so it is missing here and the count of CAR falls from 2 to
  // 1.
  expect(draw(GiPolicySection, "policyrenewal").texts).toBe("HOME (1), CAR (1), Plan 3, LAST (1), Plan 2");
  // Removes the first section, so the queries below find only the second.
  cleanup();
  const { texts, onPressPolicy, section } = draw(RenewalPolicySection, "policyrenewal");
  expect(texts).toBe("Payment Processing, CAR (1), Plan 1");
  fireEvent.click(screen.getByText("Plan 1"));
  expect(onPressPolicy).not.toHaveBeenCalled();
  // The section shows Plan 1 but still reports that it has no policy, because renewed policies
  // don't count.
  expect([section.hasPolicy(), section.isNoPolicyFound()]).toEqual([false, true]);
});
