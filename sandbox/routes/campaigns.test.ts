import { BROWSER_COOKIE } from "../browsers";
import { chanTaiMan, hoSukYi } from "../data/customers";
import { createSandbox } from "../server";

const sandbox = createSandbox();

test.each(["sportspaoffer", "friendsreferral", "health-plan"])(
  "the page of %s has no form once the customer takes part",
  async (id) => {
    const ask = (customer: string, method = "GET") =>
      sandbox.request(`/web/en/campaigns/${id}?customer=${customer}`, {
        method,
        headers: { cookie: `${BROWSER_COOKIE}=${id}` },
      });
    const hasForm = async (customer: string) => (await (await ask(customer)).text()).includes("<form");
    expect(await hasForm(chanTaiMan.jovId)).toBe(true);
    await ask(chanTaiMan.jovId, "POST");
    expect(await hasForm(chanTaiMan.jovId)).toBe(false);
    expect(await hasForm(hoSukYi.jovId)).toBe(true);
  },
);
