import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { uuid } from "@/platform/crypto/uuid";
import type { AktivoCredentials } from "@/src/shared/tracker/types";

interface CredentialsReply {
  retrieveAktivoToken?: { access_token?: string; aktivo_id?: string; refresh_token?: string; expires_in?: number };
}

/**
 * Fetches the credentials for the tracker's sign-in on its platform. Resolves with undefined if the response has none.
 */
export async function fetchCredentials(
  url: string,
  retries?: number,
): Promise<(AktivoCredentials & { expiresIn: number }) | undefined> {
  const options = { method: "POST", headers: { "x-jovhk-msgid": uuid() }, body: "{}" };
  const reply = await duVirFetchWithToken(url, options, undefined, isRefusal, retries);
  if (reply.status >= 400) throw reply;
  if (reply.status !== 200) return undefined;
  const body = (await reply.json().catch(() => undefined)) as CredentialsReply | null | undefined;
  const credentials = body?.retrieveAktivoToken;
  return (
    credentials && {
      accessToken: credentials.access_token ?? "",
      aktivoUserId: credentials.aktivo_id ?? "",
      refreshToken: credentials.refresh_token ?? "",
      expiresIn: credentials.expires_in ?? 0,
    }
  );
}
