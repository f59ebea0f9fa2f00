// The sandbox's API keys and token scopes, and the settings for tokens and the services that need one, by feature.

export const API_KEY = "sandbox-key";
/** Accepted only by the service that issues the video clinic's tokens. */
export const VIDEO_CLINIC_KEY = "video-clinic-key";
export const MAIN_SCOPE = "vimo";
/** No scope's name may contain another scope's name, or the sign-in would confuse them. */
const FURTHER_SCOPES = ["tivara", "wellness"];

/** A token's age in seconds after which the app renews it. */
const refreshTokenAfter = 300;

export function serviceSettings(origin: string): Record<string, Record<string, unknown>> {
  const tokenServices = (scope: string) => ({
    scope,
    requestAccessTokenApiUrl: `${origin}/api/tokens/${scope}/exchange`,
    refreshAccessTokenApiUrl: `${origin}/api/tokens/${scope}/renewal`,
    refreshTokenAfter,
    redirectUri: new URL(origin).host,
  });
  return {
    // Lower than in real use, so that testers don't wait long for an error.
    system: { fetchRetryCount: 1, fetchRetryDelay: [1], fetchConnectionTimeout: 5 },
    "vimo-login": {
      accessToken: { ...tokenServices(MAIN_SCOPE), apiKey: API_KEY },
      additionalAccessTokens: FURTHER_SCOPES.map((scope) => ({
        ...tokenServices(scope),
        pelmUri: `${origin}/sign-in/scopes/${scope}`,
      })),
    },
    "vimo-webview": { custStateApiUrl: `${origin}/api/customer-state` },
    "vimo-eb": { ebUploadDocUrl: `${origin}/api/claims/eb/documents` },
    "vimo-gi": { pncUploadDocUrl: `${origin}/api/claims/pnc/documents` },
  };
}
