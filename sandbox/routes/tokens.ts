// The token service. It exchanges sign-in codes and refresh tokens for access tokens, separately for each scope.
//
//   POST /sandbox/tokens {expiresIn}   sets how long this browser's new access tokens are valid, in seconds
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { API_KEY, MAIN_SCOPE } from "../data/serviceSettings";
import { accessTokenLifetime, exchangeCode, renewTokens } from "../tokens";

const codeOf = (c: Context) => (c.req.header("apikey") === API_KEY ? (c.req.header("x-jovhk-code") ?? "") : "");

export function tokensRoutes(app: Hono<Env>): void {
  app.post("/sandbox/tokens", async (c) => {
    const { expiresIn } = await c.req.json<{ expiresIn: number }>();
    accessTokenLifetime(c.var.browser).seconds = expiresIn;
    return c.body(null, 204);
  });

  app.get("/api/tokens/:scope/exchange", (c) => {
    const token = exchangeCode(c.var.browser, c.req.param("scope"), codeOf(c));
    return token ? c.json(token) : c.json({ error: "Unknown code" }, 400);
  });

  app.get(`/api/tokens/${MAIN_SCOPE}/renewal`, (c) => {
    const token = renewTokens(c.var.browser, MAIN_SCOPE, codeOf(c));
    return token ? c.json(token) : c.json({ code: "ERROR04" }, 401);
  });

  app.post("/api/tokens/:scope/renewal", async (c) => {
    const { refreshToken } = await c.req.json<{ refreshToken?: string }>();
    const token = renewTokens(c.var.browser, c.req.param("scope"), refreshToken ?? "");
    if (!token) return c.json({ error: "Unknown refresh token" }, 401);
    const { refresh_token_expires_in: _, ...reply } = token;
    return c.json(reply);
  });
}
