// Offers and partner services that customers can join: their pages, and the services that tell the app who has joined.
import type { Hono } from "hono";
import { type Browser, type Env, perBrowser } from "../browsers";
import { STATE_CHANNEL } from "../data/customerState";
import { customerById, hoSukYi } from "../data/customers";
import { REFERRAL_OFFER } from "../data/settings/campaigns";
import { campaignPage, campaignSuccessPage } from "../pages/campaignPages";
import { languageOf } from "../pages/pageLayout";
import { getRequestingCustomerId, requireToken } from "../tokens";
import { storedState, storeState } from "./customerState";

const FORMS = "SubmittedForm";

/** The ids of customers who have bought the health plan, and of those who invite friends. */
const buyers = perBrowser(() => new Set<string>());
const referrers = perBrowser(() => new Set<string>());

const formsOf = (browser: Browser, jovId: string): Record<string, unknown> =>
  JSON.parse(storedState(browser, jovId, STATE_CHANNEL, FORMS) || "{}");

interface Campaign {
  join(browser: Browser, jovId: string): unknown;
  hasJoined(browser: Browser, jovId: string): boolean;
}

/** Returns a campaign that records its members in the customer's state, where the app records its own forms, too. */
const formCampaign = (key: string): Campaign => ({
  join: (browser, jovId) =>
    storeState(browser, jovId, STATE_CHANNEL, FORMS, JSON.stringify({ ...formsOf(browser, jovId), [key]: 1 })),
  hasJoined: (browser, jovId) => Object.hasOwn(formsOf(browser, jovId), key),
});

const memberCampaign = (members: (browser: Browser) => Set<string>): Campaign => ({
  join: (browser, jovId) => members(browser).add(jovId),
  hasJoined: (browser, jovId) => members(browser).has(jovId),
});

const campaigns: ReadonlyMap<string, Campaign> = new Map([
  ["sportspaoffer", formCampaign("sportsPaOfferForm")],
  [REFERRAL_OFFER, memberCampaign(referrers)],
  ["health-plan", memberCampaign(buyers)],
]);

export function campaignsRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}/campaigns/:id";
  app.get(site, (c) => {
    const { id } = c.req.param();
    // Shows the confirmation instead of the form to customers who have already joined, so that they can't join twice.
    const hasJoined = campaigns.get(id)?.hasJoined(c.var.browser, c.req.query("customer") ?? "");
    const page = (hasJoined ? campaignSuccessPage : campaignPage)(languageOf(c.req.param("language")), id);
    return page ? c.html(page) : c.notFound();
  });
  app.post(site, (c) => {
    const customer = customerById(c.req.query("customer") ?? "");
    const campaign = campaigns.get(c.req.param("id"));
    if (!customer || !campaign) return c.notFound();
    campaign.join(c.var.browser, customer.jovId);
    return c.redirect(`${c.req.path}/success`, 303);
  });
  app.get(`${site}/success`, (c) => {
    const page = campaignSuccessPage(languageOf(c.req.param("language")), c.req.param("id"));
    return page ? c.html(page) : c.notFound();
  });

  app.get("/api/vorne/vendorPurchaseStatus", requireToken, (c) => {
    const purchaseStatus = buyers(c.var.browser).has(getRequestingCustomerId(c)) ? "Y" : "N";
    return c.json({ retrievePurchaseStatus: { vendors: [{ vendorId: "VAVA", purchaseStatus }] } });
  });

  app.get("/api/referrals", requireToken, (c) => {
    const jovId = getRequestingCustomerId(c);
    const hasCode = referrers(c.var.browser).has(jovId);
    return c.json({
      retrieveEnrollmentResponse: {
        eligible: jovId === hoSukYi.jovId ? "N" : "Y",
        campaignStatus: hasCode ? "Enrolled" : "Open",
        referralCode: hasCode ? `JOV-${jovId.slice(-4)}` : undefined,
      },
    });
  });

  /** Takes requests for a call from the sales team. Needs no token. */
  app.post("/api/leads/:campaign", async (c) => {
    const { campaign, name, telephone } = await c.req.json<Record<string, unknown>>();
    return campaign === c.req.param("campaign") && name && telephone
      ? c.json({ status: "received" })
      : c.json({ error: "No lead" }, 400);
  });
}
