// Simulates the system's web view, for pages of the sandbox. It loads addresses from the app, asks the app before it
// follows a page to another address, and stores cookies.
import type { act as Act, RenderAPI } from "@testing-library/react-native";
import { findVisibleView } from "./findVisibleView";
import { calls } from "./native";
import type { Server } from "./requests";

/**
 * iOS asks the app before every load. Android doesn't ask about addresses from the app itself, or about forms. Both ask
 * about redirects.
 */
const asksBeforeEachLoad = process.env.EXPO_OS === "ios";

export class SimulatedWebView {
  private readonly cookies = new Map<string, string>();
  private requestId = 0;
  private source: string | undefined;

  constructor(
    private readonly screen: RenderAPI,
    private readonly act: typeof Act,
    private readonly server: Server,
  ) {}

  /** The native view on top, or undefined if there's none. */
  private get view() {
    return findVisibleView(this.screen.UNSAFE_queryAllByType("RNCWebView" as never));
  }

  /** The address that the app has set on the view on top. */
  get address(): string | undefined {
    return this.view?.props.newSource.uri;
  }

  /** Loads the app's address, and repeats this until the app sets no new one. */
  async settle(): Promise<void> {
    for (let next = this.address; next && next !== this.source; next = this.address) {
      this.source = next;
      if (!asksBeforeEachLoad || (await this.mayLoad(next))) await this.load(next);
    }
  }

  async submit(path: string, fields: Record<string, string>): Promise<void> {
    const headers = { "content-type": "application/x-www-form-urlencoded" };
    const body = new URLSearchParams(fields).toString();
    const url = new URL(path, this.source).href;
    if (!asksBeforeEachLoad || (await this.mayLoad(url))) await this.load(url, { method: "POST", headers, body });
    await this.settle();
  }

  private async load(url: string, init: RequestInit = {}): Promise<void> {
    const cookie = [...this.cookies].map((entry) => entry.join("=")).join("; ");
    const reply = await this.server(url, { ...init, headers: { ...init.headers, cookie }, redirect: "manual" });
    for (const line of reply.headers.getSetCookie()) {
      const [name = "", value = ""] = (line.split(";")[0] ?? "").split("=");
      this.cookies.set(name, value);
    }
    const location = reply.headers.get("location");
    if (location) {
      const next = new URL(location, url).href;
      if (await this.mayLoad(next)) await this.load(next);
      return;
    }
    await this.emit("onLoadingStart", { url, loading: true });
    await this.emit("onLoadingFinish", { url, loading: false });
  }

  private async mayLoad(url: string): Promise<boolean> {
    this.requestId += 1;
    await this.emit("onShouldStartLoadWithRequest", { url, isTopFrame: true, lockIdentifier: this.requestId });
    const answers = calls("RNCWebViewModule.shouldStartLoadWithLockIdentifier");
    return answers.some(([, may, requestId]) => may === true && requestId === this.requestId);
  }

  private emit(event: string, nativeEvent: object): Promise<void> {
    return this.act(async () => this.view?.props[event]({ nativeEvent: { canGoBack: false, ...nativeEvent } }));
  }
}
