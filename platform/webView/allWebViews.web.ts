// Browser: pages come from the sandbox. Only the sandbox can delete cookies that scripts can't read.
import { send } from "../http/http.web";
import { markHandled } from "../markHandled";
import { recordCall } from "../simulator";

async function removeCookies(): Promise<void> {
  const { status } = await send("/phone/cookies", { method: "DELETE" });
  if (status >= 400) throw new Error(`The cookies couldn't be deleted (${status})`);
}

/** Pages in frames share the browser's storage with the app. The app's own keys begin with this. */
const OWN = "vimo/";

function removeEntries(): void {
  for (const storage of [window.localStorage, window.sessionStorage]) {
    for (const key of Object.keys(storage)) if (!key.startsWith(OWN)) storage.removeItem(key);
  }
}

async function run(name: string, step: () => Promise<void>): Promise<void> {
  recordCall("webViews", name);
  await step();
}

export const clearCookies = (): Promise<void> => markHandled(run("clearCookies", removeCookies));
export const clearWebData = (): Promise<void> =>
  markHandled(
    run("clearWebData", async () => {
      removeEntries();
      await removeCookies();
    }),
  );
