// `npm run dev`: like `npm start`, but the app comes straight from the bundler. Saved changes show at once, also those
// of the back end.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { connect, createServer } from "node:net";
import { pipeline } from "node:stream";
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

async function whenReady(address: string): Promise<void> {
  const isReady = () =>
    fetch(address).then(
      (reply) => reply.ok,
      () => false,
    );
  while (!(await isReady())) await wait(200);
}

/** Starts the back end, which restarts when one of its files changes. */
function startSandbox(bundlerPort: number, port: number) {
  const args = [require.resolve("tsx/cli"), "watch", "--clear-screen=false", "scripts/devSandbox.ts"];
  return spawn(process.execPath, [...args, String(bundlerPort), String(port)], {
    cwd: root,
    stdio: ["ignore", "inherit", "inherit"],
  });
}

/**
 * Opens the app's address, and passes web sockets on to the bundler and everything else to the back end. The app learns
 * of changes through such a socket and never opens another one, so it must stay open while the back end restarts.
 */
async function openProxy(port: number, sandboxPort: number, bundlerPort: number): Promise<void> {
  const proxy = createServer((browser) => {
    // Browsers may open connections in advance, and drop them.
    browser.on("error", () => browser.destroy());
    browser.once("data", (head) => {
      const isWebSocket = /^upgrade: websocket/im.test(String(head));
      const server = connect(isWebSocket ? bundlerPort : sandboxPort, "localhost");
      server.write(head);
      // If one side breaks off, the other ends, too.
      pipeline(browser, server, browser, () => undefined);
    });
  });
  await once(proxy.listen(port), "listening");
}

async function start() {
  const port = await findPort();
  const bundlerPort = await freePort();
  const sandboxPort = await freePort();
  await openProxy(port, sandboxPort, bundlerPort);
  const expo = startExpo(["start", "--port", String(bundlerPort)], { settings: { SAMPLES: "1" } });
  const sandbox = startSandbox(bundlerPort, sandboxPort);
  process.once("exit", () => {
    for (const child of [expo, sandbox]) child.kill();
  });
  for (const child of [expo, sandbox]) child.once("exit", (code) => process.exit(code ?? 1));
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.once(signal, () => process.exit(0));
  // Hides the bundler's output during the start, since it names an address that has no back end.
  let isStarting = true;
  expo.stdout?.on("data", (text) => isStarting || process.stdout.write(text));
  const address = `http://localhost:${port}`;
  await Promise.all([whenReady(`http://localhost:${bundlerPort}/status`), whenReady(address)]);
  console.log(`\nThe app runs at ${address} and follows your changes.\nCtrl+C ends it.\n`);
  isStarting = false;
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
