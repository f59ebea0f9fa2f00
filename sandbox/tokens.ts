// Tokens say themselves whose they are and until when. So they outlive a restart of the sandbox, and none is
// valid for longer than it says.
import type { Context, MiddlewareHandler } from "hono";
import { type Browser, type Env, perBrowser } from "./browsers";
import { type Customer, customerById, customers } from "./data/customers";

interface Claims {
  kind: "access" | "refresh";
  scope: string;
  /** The customer's id. */
  sub: string;
  loginId: string;
  /** Seconds since 1970. */
  exp: number;
  /** Makes each token another one. */
  jti: string;
}

const DAY = 24 * 60 * 60;

/** How long new access tokens hold, in seconds. */
export const lifetime = perBrowser(() => ({ seconds: 900 }));

/** Codes and refresh tokens that were used. None works twice. */
const spent = perBrowser(() => new Set<string>());

const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString("base64url");

function sign({ jovId, loginId }: Customer, kind: Claims["kind"], scope: string, seconds: number): string {
  const exp = Date.now() / 1000 + seconds;
  const claims: Claims = { kind, scope, sub: jovId, loginId, exp, jti: crypto.randomUUID() };
  return `${encode({ alg: "none", typ: "JWT" })}.${encode(claims)}.sandbox`;
}

function read(token: string): Claims | undefined {
  try {
    return JSON.parse(Buffer.from(token.split(".")[1] ?? "", "base64url").toString());
  } catch {
    return undefined;
  }
}

/** Whose access token it is, for pages that get it in their address. */
export const ownerOf = (token: string): Customer | undefined => customerById(read(token)?.sub ?? "");

function spend(browser: Browser, secret: string): boolean {
  const isNew = !spent(browser).has(secret);
  spent(browser).add(secret);
  return isNew;
}

/** Whether this access token was made for him, be it too old by now. */
export function isTokenOf(token: string, { jovId }: Customer, scope: string): boolean {
  const claims = read(token);
  return claims?.kind === "access" && claims.scope === scope && claims.sub === jovId;
}
export const isTooOld = (token: string): boolean => (read(token)?.exp ?? 0) * 1000 <= Date.now();

export const issue = (browser: Browser, customer: Customer, scope: string) => ({
  access_token: sign(customer, "access", scope, lifetime(browser).seconds),
  expires_in: lifetime(browser).seconds,
  refresh_token: sign(customer, "refresh", scope, 90 * DAY),
  refresh_token_expires_in: 90 * DAY,
});

/** A code is the sign-in name, a colon and anything, such as "wong.kayan:1". */
export function exchangeCode(browser: Browser, scope: string, code: string) {
  const customer = customers.find(({ loginId }) => loginId === code.split(":")[0]);
  return customer && spend(browser, `${scope} ${code}`) ? issue(browser, customer, scope) : undefined;
}

/** Whose refresh token it is. Asking doesn't use it up. */
export function refreshTokenOwner(browser: Browser, scope: string, refreshToken: string): Customer | undefined {
  const claims = read(refreshToken);
  const isValid = claims?.kind === "refresh" && claims.scope === scope && claims.exp * 1000 > Date.now();
  return isValid && !spent(browser).has(refreshToken) ? customerById(claims.sub) : undefined;
}

export function renew(browser: Browser, scope: string, refreshToken: string) {
  const customer = refreshTokenOwner(browser, scope, refreshToken);
  return customer && spend(browser, refreshToken) ? issue(browser, customer, scope) : undefined;
}

const bearer = (c: Context): Claims | undefined => {
  const claims = read(c.req.header("authorization")?.replace(/^Bearer /, "") ?? "");
  return claims?.kind === "access" ? claims : undefined;
};

/** The id of the customer who asks. Behind `requireToken` there is one. */
export const customerOf = (c: Context): string => bearer(c)?.sub ?? "";

/** Answers requests without a valid token as the insurer's services do. */
export const requireToken: MiddlewareHandler<Env> = async (c, next) => {
  const claims = bearer(c);
  if (!claims) return c.json({ error: "No token" }, 401);
  if (claims.exp * 1000 <= Date.now()) return c.json({ exp: "Token expired" }, 401);
  return next();
};
