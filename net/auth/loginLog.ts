// The log of everything between the customer's sign-in and the replies to requests.
import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-login");

// Processes
export const FETCH_WITH_TOKEN = "FETCH_WITH_TOKEN";
export const REFRESH_TOKEN = "REFRESH_TOKEN";
export const REFRESH_TOKEN_TIVARA = "REFRESH_TOKEN_TIVARA";
/** From the sign-in page to the tokens. */
export const LOGIN_PROCESS = "LOGIN_PROCESS";
export const PASSCODE = "PASSCODE";
export const POST_LOGIN = "POST_LOGIN";

export const logged = <T>(name: string, run: (processName: string) => Promise<T>): Promise<T> =>
  logger.inProcess(name, run);

/** What the log says of a failure. Its body stays out. */
export const statusOf = (failure: unknown): unknown => (failure as { status?: unknown } | undefined)?.status;
