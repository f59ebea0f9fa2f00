// `npm run dev`: the same as `npm start`, with the app straight from the bundler. A saved file shows at once.
import { once } from "node:events";
import { connect, createServer } from "node:net";
import { setTimeout as wait } from "node:timers/promises";
import { bundledApp } from "../sandbox/appFiles";
import { type RunningSandbox, startSandbox } from "../sandbox/main";
import { startExpo } from "./expo";
import { findPort } from "./port";

async function freePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, "listening");
  const address = server.address();
  server.close();
  if (typeof address !== "object" || !address) throw new Error("There is no free port.");
  return address.port;
}

async function untilReady(bundler: string): Promise<void> {
  const isReady = () =>
    fetch(`${bundler}/status`).then(
      (reply) => reply.ok,
      () => false,
    );
  while (!(await isReady())) await wait(200);
}

/** The app hears of changes through web sockets. These are passed on byte by byte. */
function passSocketsOn({ server }: RunningSandbox, port: number): void {
  server.on("upgrade", (request, socket, head) => {
    const bundler = connect(port, "localhost", () => {
      const headers = request.rawHeaders.flatMap((name, i, all) => (i % 2 ? [] : [`${name}: ${all[i + 1]}`]));
      bundler.write(`${[`GET ${request.url} HTTP/1.1`, ...headers].join("\r\n")}\r\n\r\n`);
      bundler.write(head);
      socket.pipe(bundler).pipe(socket);
    });
    const end = () => {
      socket.destroy();
      bundler.destroy();
    };
    for (const side of [socket, bundler]) side.on("error", end).on("close", end);
  });
}

async function start() {
  const ownPort = await findPort();
  const port = await freePort();
  const bundler = `http://localhost:${port}`;
  const expo = startExpo(["start", "--port", String(port)], { settings: { SAMPLES: "1" } });
  process.once("exit", () => expo.kill());
  expo.once("exit", (code) => process.exit(code ?? 1));
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.once(signal, () => process.exit(0));
  // What the bundler says first names an address of its own, where there is no back end.
  let isStarting = true;
  expo.stdout?.on("data", (text) => isStarting || process.stdout.write(text));
  await untilReady(bundler);
  const sandbox = await startSandbox(bundledApp(bundler), ownPort);
  passSocketsOn(sandbox, port);
  console.log(`\nThe app runs at ${sandbox.address} and follows your changes.\nCtrl+C ends it.\n`);
  isStarting = false;
}

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
