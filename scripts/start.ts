// `npm start`: runs the app and its back end at one address.
import { serveBuiltApp } from "../sandbox/appFiles";
import { chanTaiMan } from "../sandbox/data/customers";
import { startSandbox } from "../sandbox/main";
import { buildSampleApp } from "./buildSampleApp";
import { findPort, networkAddress } from "./port";

async function start() {
  const port = await findPort();
  const { address } = await startSandbox(serveBuiltApp(await buildSampleApp()), port);
  const elsewhere = networkAddress(port);
  const { loginId, password } = chanTaiMan;
  console.log(`\nThe app runs at ${address}`);
  if (elsewhere) console.log(`On a phone in the same network: ${elsewhere}`);
  console.log(`Sign in as ${loginId} with the password ${password}\nCtrl+C ends it.`);
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
