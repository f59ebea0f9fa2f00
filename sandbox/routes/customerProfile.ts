// What the My Profile tab asks for, and the pages behind it.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { customerById } from "../data/customers";
import { profilePermissions } from "../data/profilePermissions";
import { customerProfilePage } from "../pages/customerProfilePages";
import { languageOf } from "../pages/insurerPage";
import { customerOf, requireToken } from "../tokens";

export function customerProfileRoutes(app: Hono<Env>): void {
  app.get("/api/customer-profile", requireToken, (c) => {
    const customer = customerById(customerOf(c));
    if (!customer) return c.json({ error: "Unknown customer" }, 404);
    return c.json({ retrieveCustomerProfilePermissionResponse: profilePermissions(customer) });
  });

  app.get("/web/:language{en|zh}/customerprofile/:page", (c) => {
    const page = customerProfilePage(languageOf(c.req.param("language")), c.req.param("page"), c.req.query());
    return page ? c.html(page) : c.notFound();
  });
}
