// Requests for the customer's account in the wellness web app. The tracker's account is a different one.
import { statusOf } from "@/net/auth/loginLog";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import type { Headers } from "@/net/headers";
import { uuid } from "@/platform/crypto/uuid";
import type { Reply } from "@/platform/http/http";

/** The response may have more fields. They are passed on unchanged. */
interface WebAppAccount {
  enabled?: boolean;
  access_token?: string;
}

type LoginResult = { status: number; url: string } & (
  | { type: "AUTHENTICATION_USER_EXIST"; payload: WebAppAccount; token: string }
  | { type: "AUTHENTICATION_USER_NOT_EXIST" | "AUTHENTICATION_USER_API_ERROR" }
);

/** Doesn't retry, since the customer is waiting. */
function post(url: string, headers: Headers, body?: object): Promise<Reply> {
  const options = { method: "POST", headers: { "x-jovhk-msgid": uuid(), ...headers }, body };
  return duVirFetchWithToken(url, options, undefined, undefined, 0);
}

const withoutAccount = (status: number, url: string): LoginResult => ({
  type: status === 404 ? "AUTHENTICATION_USER_NOT_EXIST" : "AUTHENTICATION_USER_API_ERROR",
  status,
  url,
});

/** Never rejects. Resolves with an error unless the response clearly says if the account exists. */
export async function fetchAktivoAuthenticateAPI(url: string): Promise<LoginResult> {
  try {
    const reply = await post(url, { "Content-Type": "" });
    const { status } = reply;
    if (status !== 200) return withoutAccount(status, url);
    const payload = (await reply.json()) as WebAppAccount;
    if (!payload.enabled) return { type: "AUTHENTICATION_USER_NOT_EXIST", status, url };
    if (!payload.access_token) throw new Error("The response has no token");
    return { type: "AUTHENTICATION_USER_EXIST", status, url, payload, token: payload.access_token };
  } catch (error) {
    return withoutAccount(Number(statusOf(error)) || 501, "");
  }
}

// ---- not called yet ----

export async function postAktivoCreateAccountAPI(url: string, name: string, language: string): Promise<WebAppAccount> {
  const userRegistrationRequest = { name: name || "Visitor", locale: language === "en" ? "en_HK" : "zh_HK" };
  const reply = await post(url, { "Content-Type": "application/json" }, { userRegistrationRequest });
  if (reply.status !== 200) throw reply;
  return (await reply.json()) as WebAppAccount;
}
