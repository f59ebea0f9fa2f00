// Runs the back end for `npm run dev` in its own process: devSandbox.ts <bundler's port> <own port>.
import { serveBundledApp } from "../sandbox/appFiles";
import { startSandbox } from "../sandbox/main";

const [bundlerPort = 0, port = 0] = process.argv.slice(2).map(Number);

startSandbox(serveBundledApp(`http://localhost:${bundlerPort}`), port).catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
