// For tests: a bridge between a fake screen and a fake page. The page has an address, runs the scripts that the bridge
// sends, and records the messages that it receives.
import { toMerged } from "es-toolkit/object/toMerged";
import { resetForTests } from "@/framework/resetForTests";
import type { Action, RootState } from "@/framework/state";
import { simulate } from "@/platform/simulator";
import type { WebViewHandle } from "@/platform/webView/WebView";
import type { HostProps, HostState } from "./types";
import { WebViewHelper } from "./WebViewHelper";

export const TRUSTED = "https://www.jov.example/en/claims";
export const FOREIGN = "https://partner.example/offers";

/** The app is unlocked, and the language is Chinese. */
const signedIn = {
  system: { lock: { unlocked: true } },
  persistedReducer: {
    auth: { token: "access", refreshToken: "refresh", expiresIn: 900, fetchTime: "2026-01-01T00:00:00+08:00" },
    "vimo-profile": { language: "zh" },
  },
};

interface Response {
  action?: string;
  messageId?: unknown;
  status: string;
  body?: unknown;
}

export function createFakePage(state: RootState = {}) {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });

  const actions: Action[] = [];
  const heard: unknown[] = [];
  const bar: unknown[] = [];
  const screen: Partial<HostState> = {};
  const types = ["APPEARED", "URL_CHANGED", "CLOSING", "GONE"] as const;
  const props: HostProps = {
    ...WebViewHelper.mapStateToPros(toMerged(signedIn, state) as RootState),
    ...WebViewHelper.mapDispatchToProps((action) => actions.push(action), ...types),
    componentId: "Component7",
    mergeTopNavBarOptions: (_id, { topBar }) => bar.push(topBar),
  };
  const bridge = new WebViewHelper(
    () => props,
    () => screen as HostState,
    (patch) => Object.assign(screen, patch),
  );

  const pageAt = (url: string): WebViewHandle => ({
    run(script) {
      const document = { dispatchEvent: ({ detail }: CustomEvent) => heard.push(detail) };
      new Function("location", "document", script)(new URL(url), document);
    },
    reload() {},
    goBack() {},
    stop() {},
    isFromForm: () => false,
    hasUnsentForm: () => false,
    hideError: () => false,
  });
  const open = (url: string) => bridge.setWebview(pageAt(url));

  return {
    actions,
    heard,
    /** All top bar options that the bridge has set. */
    bar,
    /** The state and props of the fake screen. */
    screen,
    props,
    bridge,
    open,
    /** Posts from the page at this address. Returns true if the bridge has handled the message. */
    post(message: unknown, url: string): boolean {
      open(url);
      const data = typeof message === "string" ? message : JSON.stringify(message);
      return bridge.handleWebViewMessage({ data, url, canGoBack: false }, { aktivoId: "A1" });
    },
    /** Resolves with the replies since the last call, once all work is done. */
    async replies(): Promise<Response[]> {
      await later();
      return heard.splice(0).map((text) => JSON.parse(text as string).payload);
    },
  };
}

/** Resolves after all work that doesn't wait for a timer. */
export const later = () => new Promise((resolve) => setTimeout(resolve, 5));
