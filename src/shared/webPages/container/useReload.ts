// Loads a page again: when the customer asks for it, and when the system has ended its process, as it does behind
// other apps.
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { t } from "@/framework/texts";
import { appState, onAppState } from "@/platform/device/appState";
import { alert } from "@/platform/dialogs/dialogs";
import { isInFront, on } from "@/platform/navigation/navigation";
import type { WebViewHandle } from "@/platform/webView/WebView";
import "../texts";

/** A page that ends again so soon would do so for ever. */
const SOON_MS = 10_000;

/** Only the customer knows whether he wants to pay once more. */
async function maySendAgain(): Promise<boolean> {
  const buttons = [{ text: t("UI_CANCEL"), style: "cancel" as const }, { text: t("UI_RELOAD_FORM_CONFIRM") }];
  return (await alert({ title: t("UI_RELOAD_FORM_TITLE"), message: t("UI_RELOAD_FORM_TEXT"), buttons })) === 1;
}

/** `renew`: the page has got another address, and loads by that. */
export function useReload(componentId: string, renew?: () => boolean) {
  const view = useRef<WebViewHandle>(null);
  const lastRevival = useRef(-SOON_MS);
  /** The page's process has ended. It loads again once it's in view, or when the customer asks for it. */
  const [lost, setLost] = useState<"waits" | "asks">();

  function load(): void {
    setLost(undefined);
    if (!renew?.()) view.current?.reload();
  }

  const revive = useEffectEvent(() => {
    if (!isInFront(componentId) || appState() !== "active") return;
    lastRevival.current = performance.now();
    load();
  });
  useEffect(() => {
    if (lost !== "waits") return;
    const ends = [on("componentDidAppear", () => revive()), onAppState(() => revive())];
    revive();
    return () => {
      for (const end of ends) end();
    };
  }, [lost]);

  function notice(): void {
    const isAgain = performance.now() - lastRevival.current < SOON_MS;
    setLost(isAgain || view.current?.isFromForm() ? "asks" : "waits");
  }

  async function reload(): Promise<void> {
    // It's shown, not sent. At another address it would be lost.
    if (view.current?.hasUnsentForm()) return view.current.reload();
    if (view.current?.isFromForm() && !(await maySendAgain())) return;
    load();
  }

  return { view, lost, notice, reload };
}
