// Replaces `src/launchApp.tsx` in builds with the samples (`metro.config.js`). Shows the kit at /kit, and the app at
// all other paths.
import { useLayoutEffect } from "react";
import { KitPage } from "@/e2e/kit/KitPage";
import { launchApp as launchProduct } from "@/src/launchApp";

function Kit({ onOpen }: { onOpen(): void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useLayoutEffect(onOpen, []);
  return <KitPage />;
}

export function launchApp() {
  const app = launchProduct();
  return window.location?.pathname === "/kit" ? Kit : app;
}
