// Runs once before all journeys: builds the app and puts it on a free port.
import { builtApp } from "../sandbox/appFiles";
import { startSandbox } from "../sandbox/main";
import { sampleApp } from "../scripts/sampleApp";

export default async function startApp(): Promise<() => void> {
  const { address, stop } = await startSandbox(builtApp(await sampleApp()));
  // The processes that run the journeys read it in `playwright.config.ts`.
  process.env.APP_ADDRESS = address;
  return stop;
}
