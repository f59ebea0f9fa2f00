// Settings of the mock back end, which testers see in the app.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { requireToken } from "../tokens";

const entries = [
  { key: "Today is", value: "2026-03-02" },
  { key: "Policies come from", value: "the mock of release 26.1" },
  { key: "Claims are paid after", value: "" },
];

export function mockConfigurationRoutes(app: Hono<Env>): void {
  app.get("/api/mock-configuration", requireToken, (c) => c.json(entries));
}
