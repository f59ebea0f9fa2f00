// The fixture of all browser tests: a simulated phone in a new browser, and a back end that can simulate faults.
//
//   test("a journey", async ({ phone, page }) => {
//     await phone.fault({ route: "/api/app-info", status: 500 });
//     await phone.open({ os: "android" });
//     await phone.emit({ type: "back" });
//   });
import { test as base, expect, type Page } from "@playwright/test";
import type { PhoneCall, PhoneEvent, simulate } from "@/platform/simulator";
import { BROWSER_COOKIE, type RecordedRequest } from "../sandbox/browsers";
import type { AppInfo, ModuleConfig } from "../sandbox/data/configuration";
import type { Fault } from "../sandbox/faults";

const APP_INFO = "/api/app-info";

export class Phone {
  constructor(private readonly page: Page) {}

  /** Opens the app. The settings become its address's query: `os`, `fontScale`, `locale`, `link` … */
  async open(settings: Record<string, string> = {}): Promise<void> {
    await this.page.goto(`/app?${new URLSearchParams(settings)}`);
  }

  /**
   * Opens the app with the sample screens. A launch always ends on the before-login screen, so they only appear after a
   * restart of the app.
   */
  async openSamples(settings: Record<string, string> = {}): Promise<void> {
    await this.open({ ...settings, configuration: "samples" });
    await this.startSamples();
  }

  async startSamples(): Promise<void> {
    // Only the real screen has this button, not `BeforeLoginSkeleton`.
    await expect(this.page.getByTestId("button-enquire")).toBeVisible();
    await this.restartApp();
  }

  /** Restarts the app without reloading the page, as the idle lock and "Retry" do. */
  async restartApp(): Promise<void> {
    await this.page.evaluate(() => globalThis.commands?.["Dispatch action"]?.("APP_START" as never));
  }

  // ---- the simulated phone ----

  /** Waits for the simulated phone, which loads with the app's code. */
  private async waitUntilReady(): Promise<void> {
    await this.page.waitForFunction(() => window.phone);
  }

  /** Sends an event to the app. Waits for two frames first, since new components don't listen earlier. */
  async emit(event: PhoneEvent): Promise<void> {
    await this.waitUntilReady();
    await this.page.evaluate(async (value) => {
      for (let frames = 0; frames < 2; frames += 1) {
        await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      }
      window.phone?.emit(value);
    }, event);
  }

  async simulate(answers: Parameters<typeof simulate>[0]): Promise<void> {
    await this.waitUntilReady();
    await this.page.evaluate((value) => window.phone?.simulate(value as typeof answers), answers as object);
  }

  /**
   * Sends one of the push messages that the page around the phone offers. Returns false if this phone doesn't get it.
   */
  async sendMessage(message: string): Promise<boolean> {
    const reply = await this.page.request.post("/sandbox/push", { data: { message } });
    const { notification } = await reply.json();
    if (notification) await this.emit({ type: "notification", ...notification });
    return Boolean(notification);
  }

  async calls(service: string): Promise<readonly PhoneCall[]> {
    return this.page.evaluate((name) => window.phone?.calls(name) ?? [], service);
  }

  // ---- the back end ----

  /** Breaks a route for this browser. `{ route }` alone repairs it. */
  async fault(fault: Fault): Promise<void> {
    await this.page.request.post("/sandbox/faults", { data: fault });
  }

  /**
   * Holds all requests to a route until the returned function is called. Tests can then check what the app shows while
   * it waits, even on a slow machine. The route is written as for `fault`.
   */
  async hold(route: string): Promise<() => void> {
    let release = () => {};
    const end = new Promise<void>((resolve) => {
      release = resolve;
    });
    const isHeld = ({ pathname }: URL) => pathname.startsWith(route.replace(/\*$/, ""));
    await this.page.route(isHeld, async (request) => {
      await end;
      await request.fallback();
    });
    return release;
  }

  async requests(path: string): Promise<RecordedRequest[]> {
    const reply = await this.page.request.get("/sandbox/requests");
    const requests = (await reply.json()) as RecordedRequest[];
    return requests.filter((request) => request.path === path);
  }

  /** Makes the app load a changed configuration from now on. `name` is the sandbox's configuration to start from. */
  async configure(change: (config: ModuleConfig) => void, name = ""): Promise<void> {
    const info = (await (await this.page.request.get(`${APP_INFO}?configuration=${name}`)).json()) as AppInfo;
    change(info.moduleConfig);
    await this.fault({ route: APP_INFO, body: info });
  }
}

export const test = base.extend<{ phone: Phone }>({
  phone: async ({ page, context, baseURL }, use) => {
    // The sandbox identifies the browser by this cookie. It's set here, so that tests can simulate faults before they
    // open a page.
    const id = `journey-${crypto.randomUUID()}`;
    await context.addCookies([{ name: BROWSER_COOKIE, value: id, url: baseURL }]);
    const errors: Error[] = [];
    page.on("pageerror", (error) => errors.push(error));
    // Clicks already wait until the tap blocker is gone. Without this handler, they'd scroll the page meanwhile.
    await page.addLocatorHandler(page.getByTestId("tapBlocker"), async () => {});
    await use(new Phone(page));
    if (errors[0]) throw errors[0];
  },
});

export { expect };
