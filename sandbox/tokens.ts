// Creates and checks tokens. Each token contains its customer and its expiry time, so it stays valid after a restart of
// the sandbox.
import type { Context, MiddlewareHandler } from "hono";
import { type Browser, type Env, perBrowser } from "./browsers";
import { type Customer, customerById, customers } from "./data/customers";

interface TokenContent {
  kind: "access" | "refresh";
  scope: string;
  /** The customer's id. */
  sub: string;
  loginId: string;
  /** In seconds since 1970. */
  exp: number;
  /** A random id that makes each token unique. */
  jti: string;
}

const DAY = 24 * 60 * 60;

/** The lifetime of new access tokens. */
export const accessTokenLifetime = perBrowser(() => ({ seconds: 900 }));

/** Codes (with their scope) and refresh tokens that have been used. Each works only once. */
const usedSecrets = perBrowser(() => new Set<string>());

const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString("base64url");

function sign({ jovId, loginId }: Customer, kind: TokenContent["kind"], scope: string, seconds: number): string {
  const exp = Date.now() / 1000 + seconds;
  const claims: TokenContent = { kind, scope, sub: jovId, loginId, exp, jti: crypto.randomUUID() };
  return `${encode({ alg: "none", typ: "JWT" })}.${encode(claims)}.sandbox`;
}

function read(token: string): TokenContent | undefined {
  try {
    return JSON.parse(Buffer.from(token.split(".")[1] ?? "", "base64url").toString());
  } catch {
    return undefined;
  }
}

/** Returns the customer of a token, even if it has expired. For web pages. */
export const getTokenOwner = (token: string): Customer | undefined => customerById(read(token)?.sub ?? "");

/** Returns false if the code or token has been used before. */
function markUsed(browser: Browser, secret: string): boolean {
  const isNew = !usedSecrets(browser).has(secret);
  usedSecrets(browser).add(secret);
  return isNew;
}

/** Returns true if it's the customer's access token for this scope, even if it has expired. */
export function isTokenOf(token: string, { jovId }: Customer, scope: string): boolean {
  const claims = read(token);
  return claims?.kind === "access" && claims.scope === scope && claims.sub === jovId;
}
export const isTokenExpired = (token: string): boolean => (read(token)?.exp ?? 0) * 1000 <= Date.now();

export const issueTokens = (browser: Browser, customer: Customer, scope: string) => ({
  access_token: sign(customer, "access", scope, accessTokenLifetime(browser).seconds),
  expires_in: accessTokenLifetime(browser).seconds,
  refresh_token: sign(customer, "refresh", scope, 90 * DAY),
  refresh_token_expires_in: 90 * DAY,
});

/** Exchanges a sign-in code for tokens. A code is the user name, a colon and any text, such as "wong.kayan:1". */
export function exchangeCode(browser: Browser, scope: string, code: string) {
  const customer = customers.find(({ loginId }) => loginId === code.split(":")[0]);
  return customer && markUsed(browser, `${scope} ${code}`) ? issueTokens(browser, customer, scope) : undefined;
}

/** Returns the customer of a refresh token, or undefined if it isn't valid. Doesn't use up the token. */
export function refreshTokenOwner(browser: Browser, scope: string, refreshToken: string): Customer | undefined {
  const claims = read(refreshToken);
  const isValid = claims?.kind === "refresh" && claims.scope === scope && claims.exp * 1000 > Date.now();
  return isValid && !usedSecrets(browser).has(refreshToken) ? customerById(claims.sub) : undefined;
}

export function renewTokens(browser: Browser, scope: string, refreshToken: string) {
  const customer = refreshTokenOwner(browser, scope, refreshToken);
  return customer && markUsed(browser, refreshToken) ? issueTokens(browser, customer, scope) : undefined;
}

const readAccessToken = (c: Context): TokenContent | undefined => {
  const claims = read(c.req.header("authorization")?.replace(/^Bearer /, "") ?? "");
  return claims?.kind === "access" ? claims : undefined;
};

/** Returns the id of the customer whose token came with the request. It's never empty after `requireToken`. */
export const getRequestingCustomerId = (c: Context): string => readAccessToken(c)?.sub ?? "";

/** Rejects requests without a valid token, with the same responses as the insurer's services. */
export const requireToken: MiddlewareHandler<Env> = async (c, next) => {
  const claims = readAccessToken(c);
  if (!claims) return c.json({ error: "No token" }, 401);
  if (claims.exp * 1000 <= Date.now()) return c.json({ exp: "Token expired" }, 401);
  return next();
};
