// The log for sign-ins, the PIN, tokens, and requests with a token.
import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-login");

// Names of processes in the log
export const FETCH_WITH_TOKEN = "FETCH_WITH_TOKEN";
export const REFRESH_TOKEN = "REFRESH_TOKEN";
export const REFRESH_TOKEN_TIVARA = "REFRESH_TOKEN_TIVARA";
/** From the sign-in page until the tokens arrive. */
export const LOGIN_PROCESS = "LOGIN_PROCESS";
export const PASSCODE = "PASSCODE";
export const POST_LOGIN = "POST_LOGIN";

export const withProcessLog = <T>(name: string, run: (processName: string) => Promise<T>): Promise<T> =>
  logger.inProcess(name, run);

/** Returns the status of a failed response. Its body must not be logged. */
export const statusOf = (failure: unknown): unknown => (failure as { status?: unknown } | undefined)?.status;
