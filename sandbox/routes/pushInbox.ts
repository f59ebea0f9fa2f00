// The push service, as the app's stand-in for it asks.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { inboxOf } from "../data/pushMessages";
import { origin } from "../origin";

export function pushInboxRoutes(app: Hono<Env>): void {
  app.post("/phone/pushInbox", async (c) => c.json({ messages: inboxOf(await c.req.json(), origin(c)) }));
}
