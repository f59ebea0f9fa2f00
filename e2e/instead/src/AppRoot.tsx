// In place of the app's root component: the kit's page at /kit, the app itself everywhere else.
import { lazy, Suspense } from "react";
import { AppRoot as Product } from "@/src/AppRoot";

const KitPage = lazy(async () => ({ default: (await import("@/e2e/kit/KitPage")).KitPage }));

export function AppRoot() {
  if (window.location?.pathname !== "/kit") return <Product />;
  return (
    <Suspense>
      <KitPage />
    </Suspense>
  );
}
