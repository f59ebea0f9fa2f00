// In place of the app: the kit's page at /kit, the app itself everywhere else.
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
