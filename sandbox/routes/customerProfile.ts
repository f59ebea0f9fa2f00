// The service behind the My Profile tab, and the pages that the tab opens.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { getRequestingCustomer } from "../customerPolicies";
import { profilePermissions } from "../data/profilePermissions";
import { customerProfilePage } from "../pages/customerProfilePages";
import { languageOf } from "../pages/pageLayout";
import { setPassword } from "../passwords";
import { answeredAt, visitorOf } from "../sentForms";
import { requireToken } from "../tokens";

export function customerProfileRoutes(app: Hono<Env>): void {
  app.get("/api/customer-profile", requireToken, (c) => {
    const customer = getRequestingCustomer(c);
    if (!customer) return c.json({ error: "Unknown customer" }, 404);
    const changedAt = answeredAt(c.var.browser, customer.jovId, "contact-details");
    return c.json({ retrieveCustomerProfilePermissionResponse: profilePermissions(customer, changedAt) });
  });

  app.post("/web/:language{en|zh}/customerprofile/resetlogin", async (c) => {
    const { password } = await c.req.parseBody();
    const customer = visitorOf(c);
    if (!customer || !password) return c.notFound();
    setPassword(c.var.browser, customer, String(password));
    return c.body(null, 204);
  });

  app.get("/web/:language{en|zh}/customerprofile/:page", (c) => {
    const { language, page: id } = c.req.param();
    const page = customerProfilePage(languageOf(language), id, c.req.query(), visitorOf(c));
    return page ? c.html(page) : c.notFound();
  });
}
