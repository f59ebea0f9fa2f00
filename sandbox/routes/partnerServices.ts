// Partners' pages, and the insurer's services that tell a partner who the customer is. All services have the same base
// path, so that one fault hits them all.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { customerById } from "../data/customers";
import { partnerSites } from "../data/partnerSites";
import { API_KEY, MAIN_SCOPE, VIDEO_CLINIC_KEY } from "../data/serviceSettings";
import { origin } from "../origin";
import { audioPage } from "../pages/audioPage";
import { languageOf } from "../pages/pageLayout";
import { partnerPage } from "../pages/partnerPage";
import { productPage } from "../pages/productPage";
import { issueTicket, readTicket } from "../partnerTickets";
import { getAnswersToShow, visitorOf } from "../sentForms";
import { getRequestingCustomerId, getTokenOwner, refreshTokenOwner, requireToken } from "../tokens";
import { soundOf } from "../tracks";

const SERVICES = "/api/partner-services";

/** Resolves with the values from the page's address and, if it was requested by a form, from the form. */
async function received(c: Context<Env>): Promise<Record<string, string>> {
  // Only a POST has a form to parse.
  const form = c.req.method === "POST" ? await c.req.parseBody() : {};
  // If the address and the form have a value of the same name, the form's counts.
  return { ...c.req.query(), ...(form as Record<string, string>) };
}

/** Sends the requested part of a sound. Players can't jump to another position without this. */
function sendSound(c: Context<Env>, sound: Uint8Array<ArrayBuffer>) {
  // Understands a single range with a start. Anything else, such as "bytes=-500" or a list of
  // ranges, leaves `from` undefined and gets the whole sound with status 200.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header("range") ?? "") ?? [];
  const headers = { "content-type": "audio/wav", "accept-ranges": "bytes" };
  if (!from) return c.body(sound, 200, headers);
  const start = Math.min(Number(from), sound.length - 1);
  // An open end reaches to the last byte. With 1000 bytes, "bytes=200-" gives 200 to 999, and the
  // header reads "bytes 200-999/1000".
  const end = Math.min(to ? Number(to) : Number.POSITIVE_INFINITY, sound.length - 1);
  const range = `bytes ${start}-${end}/${sound.length}`;
  // Ranges include their last byte, but `slice` excludes its end, hence the 1: "bytes=0-99"
  // returns 100 bytes.
  return c.body(sound.slice(start, end + 1), 206, { ...headers, "content-range": range });
}

/**
 * These routes issue the first ticket for a partner, with no data in it yet. One asks for the
 * usual token, the other two for a refresh token and an API key.
 */
function insurerRoutes(app: Hono<Env>): void {
  app.get(`${SERVICES}/tickets/:partner`, requireToken, (c) => {
    const partner = c.req.param("partner");
    const authToken = issueTicket(c.var.browser, { partner, jovId: getRequestingCustomerId(c), sentData: {} });
    // The app finds the ticket under a name that depends on the partner, with "draw" as the
    // exception.
    return c.json({ [partner === "draw" ? "retrieveLuckyDrawResponse" : "retrieveEHubResponse"]: { authToken } });
  });

  /** Returns a ticket in exchange for the customer's refresh token, which stays valid. */
  const exchange = (c: Context<Env>, partner: string, key: string) => {
    const customer = refreshTokenOwner(c.var.browser, MAIN_SCOPE, c.req.header("x-jovhk-code") ?? "");
    // An unknown refresh token and a wrong key give the same result, which both callers turn into
    // a 403.
    if (!customer || c.req.header("apikey") !== key) return undefined;
    return issueTicket(c.var.browser, { partner, jovId: customer.jovId, sentData: {} });
  };
  app.get(`${SERVICES}/exchange/:partner`, (c) => {
    const ticket = exchange(c, c.req.param("partner"), API_KEY);
    return ticket ? c.json({ access_token: ticket }) : c.json({ error: "Unknown customer" }, 403);
  });
  app.get(`${SERVICES}/video-clinic`, (c) => {
    const accessToken = exchange(c, "vava", VIDEO_CLINIC_KEY);
    if (!accessToken) return c.json({ error: "Unknown customer" }, 403);
    // Only the access token is a ticket. The other two are random values that aren't kept here, so
    // nothing can be looked up by them later.
    const others = { idToken: crypto.randomUUID(), refreshToken: crypto.randomUUID() };
    return c.json({ data: { accessToken, ...others } });
  });
}

function partnersRoutes(app: Hono<Env>): void {
  /** Responds with a redirect to the page that's prepared for this customer. */
  app.post(`${SERVICES}/entries/:partner`, async (c) => {
    const partner = c.req.param("partner");
    // Whatever isn't a token or a language counts as data for the partner and is stored in the new
    // ticket.
    const { token, access_token: other, lang, locale, ...sentData } = JSON.parse(await c.req.text());
    // The ticket may arrive under either name, and `token` goes first. It is read for the partner
    // in the address.
    const ticket = readTicket(c.var.browser, token ?? other, partner);
    if (!ticket) return c.json({ error: "Unknown customer" }, 403);
    // With these characters, the ticket only works if the app encodes it in addresses.
    const code = issueTicket(c.var.browser, { ...ticket, sentData }, "+/=");
    // Cuts a locale such as "zh-HK" down to "zh". The body has to contain `lang` or `locale`, or
    // this throws.
    const language = languageOf((lang ?? locale).slice(0, 2));
    return c.redirect(`${origin(c)}/web/${language}/partners/${partner}?code=${encodeURIComponent(code)}`);
  });

  app.get(`${SERVICES}/tracks/:track{[a-z-]+\\.wav}`, (c) => {
    const sound = soundOf(c.req.param("track").replace(".wav", ""));
    return sound ? sendSound(c, sound) : c.notFound();
  });

  const site = "/web/:language{en|zh}";
  app.on(["GET", "POST"], `${site}/partners/:id`, async (c) => {
    const { language, id } = c.req.param();
    const values = await received(c);
    // Partners' addresses carry the ticket under different names, so every value is tried. Values
    // that aren't tickets for this partner become empty lists and vanish, and the first real
    // ticket counts.
    const ticket = Object.values(values).flatMap((value) => readTicket(c.var.browser, value, id) ?? [])[0];
    // A ticket decides who the customer is. Without one, the owner of a `token` value is taken,
    // and then the visitor.
    const customer = ticket ? customerById(ticket.jovId) : (getTokenOwner(values.token ?? "") ?? visitorOf(c));
    const form = partnerSites.get(id)?.form;
    // Earlier answers need both a known customer and a site with a form.
    const answers = customer && form && getAnswersToShow(c.var.browser, customer.jovId, form, id);
    // The ticket's data comes last, so it replaces values of the same name from the address or
    // form.
    const visit = { customer, subject: id, answers, chosen: values, sentData: { ...values, ...ticket?.sentData } };
    // A language among the values overrides the one in the path.
    const page = partnerPage(languageOf(values.language?.toLowerCase() ?? language), id, visit);
    return page ? c.html(page) : c.notFound();
  });
  app.get(`${site}/audio/:id`, (c) => {
    // The page gets the base address of the tracks route above, from which it can load its sounds.
    const page = audioPage(languageOf(c.req.param("language")), c.req.param("id"), `${origin(c)}${SERVICES}/tracks`);
    return page ? c.html(page) : c.notFound();
  });
  app.get(`${site}/products/:partner/:page`, (c) => {
    const page = productPage(languageOf(c.req.param("language")), c.req.param("partner"), c.req.param("page"));
    return page ? c.html(page) : c.notFound();
  });
}

/**
 * The two groups work together through tickets: the first issues them, the entries route exchanges
 * one for a ticket that holds the sent data, and the partner's page reads that one.
 */
export function partnerServicesRoutes(app: Hono<Env>): void {
  insurerRoutes(app);
  partnersRoutes(app);
}
