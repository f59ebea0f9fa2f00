// The insurer's sign-in pages. A sign-in ends with a redirect that contains a code, which the app exchanges for tokens.
// A cookie remembers the customer, so that they sign in only once for all scopes.
import type { Context, Hono } from "hono";
import { getCookie, setCookie } from "hono/cookie";
import type { Env } from "../browsers";
import { customers } from "../data/customers";
import { MAIN_SCOPE } from "../data/serviceSettings";
import { languageOf } from "../pages/pageLayout";
import { registrationPage, SIGN_IN_POST, signedInPage, signInPage } from "../pages/signInPages";
import { isPasswordOf } from "../passwords";

const SESSION = "jov-session";
/** The cookie with the user name of a failed sign-in, so that the customer needn't type it again. */
const REFUSED = "jov-refused";

/** Redirects to the app with a new code. `state` tells the app which scope the code is for. */
function returnToApp(c: Context, loginId: string, scope: string) {
  const query = new URLSearchParams({
    state: `${scope}.${crypto.randomUUID()}`,
    code: `${loginId}:${crypto.randomUUID()}`,
  });
  return c.redirect(`/signed-in?${query}`);
}

export function signInRoutes(app: Hono<Env>): void {
  app.get("/sign-in", (c) => {
    const loginId = getCookie(c, SESSION);
    if (loginId) return returnToApp(c, loginId, MAIN_SCOPE);
    const refused = c.req.query("error") === undefined ? undefined : (getCookie(c, REFUSED) ?? "");
    return c.html(signInPage(languageOf(c.req.query("lang")), refused));
  });
  app.get("/sign-in/registration", (c) => c.html(registrationPage(languageOf(c.req.query("lang")))));

  app.post(SIGN_IN_POST, async (c) => {
    const { loginId, password, lang } = await c.req.parseBody<Record<string, string>>();
    const customer = customers.find((one) => one.loginId === loginId?.trim().toLowerCase());
    if (!customer || !isPasswordOf(c.var.browser, customer, password)) {
      setCookie(c, REFUSED, loginId ?? "", { path: "/", httpOnly: true, sameSite: "Lax", maxAge: 60 });
      return c.redirect(`/sign-in?lang=${languageOf(lang)}&error`);
    }
    setCookie(c, SESSION, customer.loginId, { path: "/", httpOnly: true, sameSite: "Lax" });
    return returnToApp(c, customer.loginId, MAIN_SCOPE);
  });

  app.get("/sign-in/scopes/:scope", (c) => {
    const loginId = getCookie(c, SESSION);
    return loginId ? returnToApp(c, loginId, c.req.param("scope")) : c.redirect("/sign-in?lang=en");
  });

  app.get("/signed-in", (c) => c.html(signedInPage()));
}
