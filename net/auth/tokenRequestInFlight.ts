// Keeps track of the latest request for the main scope's token: the exchange of a sign-in's code, or a renewal.

interface TokenRequest {
  kind: "exchange" | "renewal";
  /** Resolves when the request ends. Never rejects. */
  end: Promise<void>;
}

let inFlight: TokenRequest | undefined;

export const tokenRequestInFlight = (): TokenRequest | undefined => inFlight;

export async function trackTokenRequest(kind: TokenRequest["kind"], run: () => Promise<void>): Promise<void> {
  let markEnd = () => {};
  const end = new Promise<void>((resolve) => {
    markEnd = resolve;
  });
  inFlight = { kind, end };
  try {
    await run();
  } finally {
    // If the customer gave up this sign-in and started another, `inFlight` is the new one.
    if (inFlight?.end === end) inFlight = undefined;
    markEnd();
  }
}
