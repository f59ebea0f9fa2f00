// Finds a free port for the app. Runs before the build, so that a taken port is reported at once.
import { once } from "node:events";
import { createServer } from "node:net";
import { networkInterfaces } from "node:os";

const DEFAULT_PORT = 4000;

async function isFree(port: number): Promise<boolean> {
  const server = createServer().listen(port);
  const free = await once(server, "listening").then(
    () => true,
    () => false,
  );
  server.close();
  return free;
}

async function firstFree(port: number): Promise<number> {
  return (await isFree(port)) ? port : firstFree(port + 1);
}

/**
 * Resolves with the port that `PORT` names, or rejects if it's taken. Without `PORT`, it's 4000 whenever that is free:
 * on another port, the browser doesn't find the data that the app has stored.
 */
export async function findPort(): Promise<number> {
  const wanted = Number(process.env.PORT || DEFAULT_PORT);
  if (!Number.isInteger(wanted) || wanted < 1 || wanted > 65_535) {
    throw new Error(`PORT is "${process.env.PORT}", and has to be a number up to 65535, such as ${DEFAULT_PORT}.`);
  }
  const taken = `Port ${wanted} is taken, perhaps by an earlier start.`;
  if (await isFree(wanted)) return wanted;
  if (process.env.PORT) throw new Error(taken);
  const port = await firstFree(wanted + 1);
  console.log(`${taken} The app runs on ${port} instead, as if it were newly installed.`);
  return port;
}

/** Returns the address for phones in the same network, or undefined if there's no network. */
export function networkAddress(port: number): string | undefined {
  const own = Object.values(networkInterfaces())
    .flat()
    .find((each) => each?.family === "IPv4" && !each.internal);
  return own && `http://${own.address}:${port}`;
}
