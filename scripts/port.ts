import { type RunningSandbox, startSandbox } from "../sandbox/main";
import type { Routes } from "../sandbox/server";

const USUAL = 4000;

/** The port that `PORT` names. Otherwise always the same one, so that the browser finds what it stored, or a free one. */
export async function startOnUsualPort(appFiles: Routes): Promise<RunningSandbox> {
  if (process.env.PORT) return startSandbox(appFiles, Number(process.env.PORT));
  return startSandbox(appFiles, USUAL).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== "EADDRINUSE") throw error;
    return startSandbox(appFiles);
  });
}
