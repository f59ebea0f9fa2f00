// The main scope has one request at the token service at a time: either a sign-in's exchange or a renewal.

interface TokenRequest {
  kind: "exchange" | "renewal";
  /** Never rejects. */
  end: Promise<void>;
}

let inFlight: TokenRequest | undefined;

export const tokenRequestInFlight = (): TokenRequest | undefined => inFlight;

export async function asTokenRequest(kind: TokenRequest["kind"], run: () => Promise<void>): Promise<void> {
  let markEnd = () => {};
  const end = new Promise<void>((resolve) => {
    markEnd = resolve;
  });
  inFlight = { kind, end };
  try {
    await run();
  } finally {
    // A sign-in doesn't wait for one that the customer has given up.
    if (inFlight?.end === end) inFlight = undefined;
    markEnd();
  }
}
