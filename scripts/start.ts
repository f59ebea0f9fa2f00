// `npm start`: the app and its back end on one address.
import { builtApp } from "../sandbox/appFiles";
import { chanTaiMan } from "../sandbox/data/customers";
import { startOnUsualPort } from "./port";
import { sampleApp } from "./sampleApp";

async function start() {
  const { address } = await startOnUsualPort(builtApp(await sampleApp()));
  const { loginId, password } = chanTaiMan;
  console.log(`\nThe app runs at ${address}\nSign in as ${loginId} with the password ${password}\nCtrl+C ends it.`);
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
