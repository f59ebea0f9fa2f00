// Offers and partner services in which customers take part: their pages, and what the app's services know of it then.
import type { Hono } from "hono";
import { type Browser, type Env, perBrowser } from "../browsers";
import { STATE_CHANNEL } from "../data/customerState";
import { customerById, hoSukYi } from "../data/customers";
import { REFERRAL_OFFER } from "../data/settings/campaigns";
import { campaignPage, campaignSuccessPage } from "../pages/campaignPages";
import { languageOf } from "../pages/insurerPage";
import { customerOf, requireToken } from "../tokens";
import { storedState, storeState } from "./customerState";

const FORMS = "SubmittedForm";

/** Who has bought the health plan, and who brings friends, by their ids. */
const buyers = perBrowser(() => new Set<string>());
const referrers = perBrowser(() => new Set<string>());

function addForm(browser: Browser, jovId: string, key: string): void {
  const forms = JSON.parse(storedState(browser, jovId, STATE_CHANNEL, FORMS) || "{}");
  storeState(browser, jovId, STATE_CHANNEL, FORMS, JSON.stringify({ ...forms, [key]: 1 }));
}

const takePart: Readonly<Record<string, (browser: Browser, jovId: string) => void>> = {
  sportspaoffer: (browser, jovId) => addForm(browser, jovId, "sportsPaOfferForm"),
  [REFERRAL_OFFER]: (browser, jovId) => referrers(browser).add(jovId),
  "health-plan": (browser, jovId) => buyers(browser).add(jovId),
};

export function campaignsRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}/campaigns/:id";
  app.get(site, (c) => {
    const page = campaignPage(languageOf(c.req.param("language")), c.req.param("id"));
    return page ? c.html(page) : c.notFound();
  });
  app.post(site, (c) => {
    const { id } = c.req.param();
    const customer = customerById(c.req.query("customer") ?? "");
    if (!customer || !Object.hasOwn(takePart, id)) return c.notFound();
    takePart[id]?.(c.var.browser, customer.jovId);
    return c.redirect(`${c.req.path}/success`, 303);
  });
  app.get(`${site}/success`, (c) => {
    const page = campaignSuccessPage(languageOf(c.req.param("language")), c.req.param("id"));
    return page ? c.html(page) : c.notFound();
  });

  app.get("/api/vorne/vendorPurchaseStatus", requireToken, (c) => {
    const purchaseStatus = buyers(c.var.browser).has(customerOf(c)) ? "Y" : "N";
    return c.json({ retrievePurchaseStatus: { vendors: [{ vendorId: "VAVA", purchaseStatus }] } });
  });

  app.get("/api/referrals", requireToken, (c) => {
    const jovId = customerOf(c);
    const hasCode = referrers(c.var.browser).has(jovId);
    return c.json({
      retrieveEnrollmentResponse: {
        eligible: jovId === hoSukYi.jovId ? "N" : "Y",
        campaignStatus: hasCode ? "Enrolled" : "Open",
        referralCode: hasCode ? `JOV-${jovId.slice(-4)}` : undefined,
      },
    });
  });

  /** For the sales people. It takes no token. */
  app.post("/api/leads/:campaign", async (c) => {
    const { campaign, name, telephone } = await c.req.json<Record<string, unknown>>();
    return campaign === c.req.param("campaign") && name && telephone
      ? c.json({ status: "received" })
      : c.json({ error: "No lead" }, 400);
  });
}
