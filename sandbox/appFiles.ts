// The app itself, on the sandbox's own origin: from a build, or from the bundler while it is being worked on.
import { serveStatic } from "@hono/node-server/serve-static";
import { proxy } from "hono/proxy";
import type { Routes } from "./server";

/** The app, and the page that shows the kit. */
const PAGES = ["/app", "/kit"];

/** The app as `expo export` wrote it. */
export function builtApp(folder: string): Routes {
  return (app) => {
    app.on("GET", PAGES, serveStatic({ root: folder, path: "index.html" }));
    // The names of these files change with their content.
    app.get(
      "/_expo/*",
      serveStatic({ root: folder, onFound: (_path, c) => c.header("cache-control", "max-age=31536000, immutable") }),
    );
    app.get("/assets/*", serveStatic({ root: folder }));
  };
}

/** What belongs to the bundler, beside the app's page. */
const BUNDLER_PATHS = /^\/(_expo|assets|node_modules|symbolicate|logs|[^/]+\.(bundle|map)|.+\.(bundle|map)$)/;

export function bundledApp(bundler: string): Routes {
  return (app) => {
    app.on("GET", PAGES, (c) => proxy(`${bundler}/`, c.req));
    app.use((c, next) => {
      const { pathname, search } = new URL(c.req.url);
      return BUNDLER_PATHS.test(pathname) ? proxy(`${bundler}${pathname}${search}`, c.req) : next();
    });
  };
}
