// `npm run dev`: the same as `npm start`, with the app straight from the bundler. A saved file shows at once, also one
// of the back end.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { createServer } from "node:net";
import { setTimeout as wait } from "node:timers/promises";
import { root, startExpo } from "./expo";
import { findPort } from "./port";

async function freePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, "listening");
  const address = server.address();
  server.close();
  if (typeof address !== "object" || !address) throw new Error("There is no free port.");
  return address.port;
}

async function untilReady(address: string): Promise<void> {
  const isReady = () =>
    fetch(address).then(
      (reply) => reply.ok,
      () => false,
    );
  while (!(await isReady())) await wait(200);
}

/** It's started anew when one of its files has changed. */
function startSandbox(bundlerPort: number, port: number) {
  const args = [require.resolve("tsx/cli"), "watch", "--clear-screen=false", "scripts/devSandbox.ts"];
  return spawn(process.execPath, [...args, String(bundlerPort), String(port)], {
    cwd: root,
    stdio: ["ignore", "inherit", "inherit"],
  });
}

async function start() {
  const port = await findPort();
  const bundlerPort = await freePort();
  const expo = startExpo(["start", "--port", String(bundlerPort)], { settings: { SAMPLES: "1" } });
  const sandbox = startSandbox(bundlerPort, port);
  process.once("exit", () => {
    for (const child of [expo, sandbox]) child.kill();
  });
  for (const child of [expo, sandbox]) child.once("exit", (code) => process.exit(code ?? 1));
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.once(signal, () => process.exit(0));
  // What the bundler says first names an address of its own, where there is no back end.
  let isStarting = true;
  expo.stdout?.on("data", (text) => isStarting || process.stdout.write(text));
  const address = `http://localhost:${port}`;
  await Promise.all([untilReady(`http://localhost:${bundlerPort}/status`), untilReady(address)]);
  console.log(`\nThe app runs at ${address} and follows your changes.\nCtrl+C ends it.\n`);
  isStarting = false;
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
