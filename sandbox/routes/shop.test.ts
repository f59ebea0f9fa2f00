/*
 * Buys a plan by posting its purchase form to an in-memory sandbox, then reads the policy list
 * through the API to see the plan there. The cookie ties all requests to one browser, so the
 * purchase and the later lists share the same state. The list is read before the purchase too, as
 * otherwise a plan owned from the start would pass. A second customer in the same browser must not
 * get the plan.
 */
import { BROWSER_COOKIE } from "../browsers";
import { chanTaiMan, hoSukYi } from "../data/customers";
import { createSandbox } from "../server";
import { issueTokens } from "../tokens";

const sandbox = createSandbox();
const headers = { cookie: `${BROWSER_COOKIE}=buyer` };

test.each([
  ["travel", "purchase-for-two", "Travel Insurance"],
  ["health", "purchase", "Health Insurance for Life"],
])("the %s plan is among the customer's policies once they have bought it", async (plan, form, name) => {
  const namesOf = async (customer: typeof chanTaiMan) => {
    // The token is issued for a throwaway browser object. Which purchases count depends on the
    // cookie, not on this object.
    const { access_token: token } = issueTokens(
      { id: "", faults: [], requests: [], data: new Map() },
      customer,
      "vimo",
    );
    const reply = await sandbox.request("/api/policies?featureName=mypolicy", {
      headers: { ...headers, authorization: `Bearer ${token}` },
    });
    const policies = (await reply.json()) as { policy: { policyName: { en: string } } }[];
    return policies.map(({ policy }) => policy.policyName.en);
  };
  expect(await namesOf(chanTaiMan)).not.toContain(name);
  const address = `/web/en/forms/${form}?subject=${plan}&customer=${chanTaiMan.jovId}`;
  await sandbox.request(address, { method: "POST", headers });
  expect(await namesOf(chanTaiMan)).toContain(name);
  expect(await namesOf(hoSukYi)).not.toContain(name);
});
