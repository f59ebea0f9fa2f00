// `npm start`: the app and its back end on one address.
import { builtApp } from "../sandbox/appFiles";
import { startOnUsualPort } from "./port";
import { sampleApp } from "./sampleApp";

async function start() {
  const { address } = await startOnUsualPort(builtApp(await sampleApp()));
  console.log(`\nThe app runs at ${address}\nCtrl+C ends it.`);
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
