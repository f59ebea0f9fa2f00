// Reloads a page when the customer asks for it, and after the system has ended the page's process.
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { t } from "@/framework/texts";
import { appState, onAppState } from "@/platform/device/appState";
import { alert } from "@/platform/dialogs/dialogs";
import { isInFront, onNavigationEvent } from "@/platform/navigation/navigation";
import type { WebViewHandle } from "@/platform/webView/WebView";
import "../texts";

/**
 * If the process ends again within this time, the customer has to press the button. The page would reload for ever
 * otherwise.
 */
const SOON_MS = 10_000;

/** Asks first, since a reload may send the form, and a payment, a second time. */
async function maySendAgain(): Promise<boolean> {
  const buttons = [{ text: t("UI_CANCEL"), style: "cancel" as const }, { text: t("UI_RELOAD_FORM_CONFIRM") }];
  return (await alert({ title: t("UI_RELOAD_FORM_TITLE"), message: t("UI_RELOAD_FORM_TEXT"), buttons })) === 1;
}

/** Reloads the page on request, and after its process has ended. `renew` is the page's `PageSource.renew`. */
export function useReload(componentId: string, renew?: () => boolean) {
  const view = useRef<WebViewHandle>(null);
  const lastRevival = useRef(-SOON_MS);
  /**
   * Set after the page's process has ended. "waits": the page reloads once it's in view. "asks": the customer has to
   * press the button.
   */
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
    const ends = [onNavigationEvent("componentDidAppear", () => revive()), onAppState(() => revive())];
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
    // `reload` shows the unsent form again, without sending it. `load` could open another address, and lose the
    // customer's entries.
    if (view.current?.hasUnsentForm()) return view.current.reload();
    if (view.current?.isFromForm() && !(await maySendAgain())) return;
    load();
  }

  return { view, lost, notice, reload };
}
