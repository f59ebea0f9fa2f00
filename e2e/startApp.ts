// Runs once before all browser tests: builds the app and serves it on a free port.
import { serveBuiltApp } from "../sandbox/appFiles";
import { startSandbox } from "../sandbox/main";
import { buildSampleApp } from "../scripts/buildSampleApp";

export default async function startApp(): Promise<() => void> {
  const { address, stop } = await startSandbox(serveBuiltApp(await buildSampleApp()));
  // `playwright.config.ts` reads the address in the processes that run the tests.
  process.env.APP_ADDRESS = address;
  return stop;
}
