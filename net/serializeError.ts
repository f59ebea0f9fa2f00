// Turns errors and failed responses into plain data, which can be stored in the state, saved on the device and logged.
// Leaves out bodies and headers, since they may contain tokens.

export interface SerializedError {
  status?: number;
  /** Without the query. */
  url?: string;
  code?: string | number;
  message?: string;
}

type Fields = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;
const text = (value: unknown) => (typeof value === "string" && value ? value : undefined);
const number = (value: unknown) => (typeof value === "number" ? value : undefined);

/** Accepts errors, responses and other records. A string becomes the message. */
export function serializeError(failure: unknown): SerializedError {
  if (!isRecord(failure)) return { message: String(failure) };
  const fields: SerializedError = {
    status: number(failure.status),
    url: text(failure.url)?.split("?")[0],
    code: text(failure.code) ?? number(failure.code),
    message: text(failure.message),
  };
  const known = Object.entries(fields).filter(([, value]) => value !== undefined);
  return known.length > 0 ? Object.fromEntries(known) : { message: "Unknown failure" };
}
