// The activity tracker: the insurer's services, and the tracker platform behind the app's stand-in for the vendor's
// package. The platform has its own user ids and tokens.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { customerById } from "../data/customers";
import { origin } from "../origin";
import { languageOf } from "../pages/pageLayout";
import { getRequestingCustomerId, issueTokens, isTokenExpired, isTokenOf, renewTokens, requireToken } from "../tokens";
import * as accounts from "../trackerAccounts";

/**
 * Tokens are issued per scope. The platform routes accept those for this one, so a token for the
 * web app below doesn't open them.
 */
const SCOPE = "tracker";
const WEB_APP = "wellness-app";

/**
 * One shape serves every platform route. The guard in `trackerRoutes` needs the user id and access
 * token each time; the other fields depend on the route, which supplies its own defaults.
 */
interface PlatformRequest {
  userId: string;
  accessToken: string;
  refreshToken?: string;
  platform?: accounts.Watch;
  source?: string;
  hours?: accounts.CountedHour[];
  language?: string;
}

function insurerRoutes(app: Hono<Env>): void {
  // This must stay ahead of the routes below: Hono runs handlers in the order of registration, and
  // they don't ask for a token themselves.
  app.use("/api/tracker/*", requireToken);

  app.post("/api/tracker/credentials", (c) => {
    const customer = customerById(getRequestingCustomerId(c));
    if (!customer) return c.json({ error: "Unknown customer" }, 403);
    // The refresh token's lifetime is taken out of the reply. The `aktivo_id` added below is the
    // user id that the platform's guard resolves to an owner.
    const { refresh_token_expires_in: _, ...tokens } = issueTokens(c.var.browser, customer, SCOPE);
    return c.json({ retrieveAktivoToken: { ...tokens, aktivo_id: accounts.userIdOf(customer) } });
  });

  app.post("/api/tracker/profile", async (c) => {
    const { member } = await c.req.json<{ member?: { customProps?: { acceptedAktivoTncTime?: string } } }>();
    // Parsing an empty string gives NaN, so a missing time and an unreadable one both lead to the
    // 400. The time is only checked, not stored.
    const isAccepted = !Number.isNaN(Date.parse(member?.customProps?.acceptedAktivoTncTime ?? ""));
    return isAccepted ? c.json({ status: "updated" }) : c.json({ error: "No time" }, 400);
  });

  // Login and registration share this reply. A customer who hasn't registered gets a 404, and the
  // refusal is recorded for their id.
  const webAppAccount = (c: Context<Env>) => {
    const customer = customerById(getRequestingCustomerId(c));
    if (!customer || !accounts.isRegistered(c.var.browser, customer.jovId)) {
      accounts.recordRefusal(c.var.browser, getRequestingCustomerId(c));
      return c.json({ error: "No account" }, 404);
    }
    return c.json({ enabled: true, access_token: issueTokens(c.var.browser, customer, WEB_APP).access_token });
  };
  app.post("/api/tracker/wellness/login", webAppAccount);
  app.post("/api/tracker/wellness/registration", (c) => {
    // Registering comes first, so that the check in `webAppAccount` then finds the account. In the
    // opposite order a first registration would be answered with a 404 and recorded as a refusal.
    accounts.register(c.var.browser, getRequestingCustomerId(c));
    return webAppAccount(c);
  });
}

/**
 * Returns the address of the sign-in to a watch's maker, and the addresses that it opens after a success or a failure.
 */
function signInAddresses(c: Context<Env>, { userId, platform = "garmin", language }: PlatformRequest) {
  const site = `${origin(c)}/web/${languageOf(language)}/partners/trackers`;
  const redirectURLSuccess = `${site}/connected`;
  // Opens a pending sign-in for this user and watch. Its `state` travels in the address, so the
  // sign-in can be matched to them later.
  const state = accounts.beginSignIn(c.var.browser, { userId, watch: platform });
  const query = new URLSearchParams({
    client_id: "JOV",
    scope: "activity heart_rate",
    redirect_uri: redirectURLSuccess,
    state,
  });
  return {
    platform,
    authWebURL: `${site}/${platform}?${query}`,
    redirectURLSuccess,
    redirectURLError: `${site}/not-connected`,
  };
}

export function trackerRoutes(app: Hono<Env>): void {
  insurerRoutes(app);

  /** Adds a route of the tracker platform. The route refuses requests whose token belongs to another account. */
  const platform = (
    path: string,
    answer: (c: Context<Env>, request: PlatformRequest) => Response | Promise<Response>,
  ) =>
    app.post(`/phone/tracker/${path}`, async (c) => {
      const request = await c.req.json<PlatformRequest>();
      const owner = accounts.ownerOfAccount(request.userId);
      // The owner is derived from the user id in the request, and the token must be that owner's,
      // so an unknown id is refused just like a wrong token. Expiry is left to the login route.
      const isOwn = owner && isTokenOf(request.accessToken, owner, SCOPE);
      return isOwn ? answer(c, request) : c.json({ error: "Not this account's token" }, 403);
    });

  platform("login", (c, { userId, accessToken, refreshToken = "", source = "" }) => {
    // A token that is still valid is returned as it is, and the refresh token isn't used. An
    // expired one needs a successful renewal, or the app is told to sign in again.
    const renewed = isTokenExpired(accessToken) ? renewTokens(c.var.browser, SCOPE, refreshToken) : undefined;
    if (isTokenExpired(accessToken) && !renewed) return c.json({ error: "Sign in again" }, 401);
    // Stays undefined without a renewal. Spreading it below then adds nothing, whereas after a
    // renewal the new access token overrides the old one.
    const tokens = renewed && { accessToken: renewed.access_token, refreshToken: renewed.refresh_token };
    // Looked up by source, so each one has its own progress. For a source with no entry the value
    // is undefined and JSON leaves the field out.
    const sentUntil = accounts.accountOf(c.var.browser, userId).uploads.get(source);
    return c.json({ accessToken, ...tokens, sentUntil });
  });

  platform("logout", (c) => c.body(null, 204));

  platform("hours", (c, { userId, source = "", hours = [] }) => {
    // A request without hours stores an empty list under its source and still gets a 204.
    accounts.storeSteps(accounts.accountOf(c.var.browser, userId), source, hours);
    return c.body(null, 204);
  });

  platform("devices", (c, { userId }) => c.json({ devices: accounts.accountOf(c.var.browser, userId).watches }));

  platform("devices/disconnection", (c, { userId, platform: watch }) => {
    // The watch keeps its entry and only changes its state, so the devices route goes on listing
    // it. A request that names no watch changes nothing and also gets a 204.
    if (watch) accounts.accountOf(c.var.browser, userId).watches[watch] = "disconnected";
    return c.body(null, 204);
  });

  platform("devices/authorisation", (c, request) => c.json(signInAddresses(c, request)));
}
