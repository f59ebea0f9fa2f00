// Starts the sandbox on a port.
import type { Server } from "node:http";
import type { AddressInfo } from "node:net";
import { serve } from "@hono/node-server";
import { createSandbox, type Routes } from "./server";

export interface RunningSandbox {
  address: string;
  stop(): void;
}

/** Port 0 means any free port. The address contains "localhost", which browsers trust without https. */
export function startSandbox(appFiles: Routes, port = 0): Promise<RunningSandbox> {
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: createSandbox(appFiles).fetch, port }) as Server;
    server.once("error", reject);
    server.once("listening", () => {
      const address = `http://localhost:${(server.address() as AddressInfo).port}`;
      const stop = () => {
        server.close();
        server.closeAllConnections();
      };
      resolve({ address, stop });
    });
  });
}
