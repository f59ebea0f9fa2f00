// Pages come from the sandbox, and only it can remove cookies that scripts can't see.
import { send } from "./http.web";
import { quiet } from "./quiet";
import { record } from "./simulator";

async function clearAll(): Promise<void> {
  record("cookies", "clearCookies");
  const { status } = await send("/phone/cookies", { method: "DELETE" });
  if (status >= 400) throw new Error(`The cookies are still there (${status})`);
}

export const clearCookies = (): Promise<void> => quiet(clearAll());
