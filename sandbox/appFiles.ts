// Serves the app itself on the sandbox's port: as a finished build, or from the bundler during development.
import { serveStatic } from "@hono/node-server/serve-static";
import { proxy } from "hono/proxy";
import type { Routes } from "./server";

/** The app, and the page with the kit's samples. */
const PAGES = ["/app", "/kit"];

/** Serves a build that `expo export` wrote into the folder. */
export function serveBuiltApp(folder: string): Routes {
  return (app) => {
    app.on("GET", PAGES, serveStatic({ root: folder, path: "index.html" }));
    // Browsers may cache these files for ever, since a file's name changes with its content.
    app.get(
      "/_expo/*",
      serveStatic({ root: folder, onFound: (_path, c) => c.header("cache-control", "max-age=31536000, immutable") }),
    );
    app.get("/assets/*", serveStatic({ root: folder }));
  };
}

/** Paths that the bundler serves, apart from the app's page. */
const BUNDLER_PATHS = /^\/(_expo|assets|node_modules|symbolicate|logs|[^/]+\.(bundle|map)|.+\.(bundle|map)$)/;

export function serveBundledApp(bundler: string): Routes {
  return (app) => {
    app.on("GET", PAGES, (c) => proxy(`${bundler}/`, c.req));
    app.use((c, next) => {
      const { pathname, search } = new URL(c.req.url);
      return BUNDLER_PATHS.test(pathname) ? proxy(`${bundler}${pathname}${search}`, c.req) : next();
    });
  };
}
