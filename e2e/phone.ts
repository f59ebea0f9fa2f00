// What journeys are made of: a phone of their own in a fresh browser, and a back end that does as it's told.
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

  /** `os`, `fontScale`, `locale`, `link` … as the app's address takes them. */
  async open(settings: Record<string, string> = {}): Promise<void> {
    await this.page.goto(`/app?${new URLSearchParams(settings)}`);
  }

  /** The app with the sample screens. Every launch ends before the login, so they come with the next start. */
  async openSamples(settings: Record<string, string> = {}): Promise<void> {
    await this.open({ ...settings, configuration: "samples" });
    await this.startSamples();
  }

  async startSamples(): Promise<void> {
    // The opening looks the same, but for its content.
    await expect(this.page.getByTestId("button-enquire")).toBeVisible();
    await this.restartApp();
  }

  /** As Retry and the idle lock do it. */
  async restartApp(): Promise<void> {
    await this.page.evaluate(() => globalThis.commands?.["Dispatch action"]?.("APP_START" as never));
  }

  // ---- the phone itself ----

  /** It comes with the app, behind the opening. */
  private async ready(): Promise<void> {
    await this.page.waitForFunction(() => window.phone);
  }

  /** What has just been drawn listens only by the next frame. */
  async emit(event: PhoneEvent): Promise<void> {
    await this.ready();
    await this.page.evaluate(async (value) => {
      for (let frames = 0; frames < 2; frames += 1) {
        await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      }
      window.phone?.emit(value);
    }, event);
  }

  async simulate(answers: Parameters<typeof simulate>[0]): Promise<void> {
    await this.ready();
    await this.page.evaluate((value) => window.phone?.simulate(value as typeof answers), answers as object);
  }

  /** The push service sends one of the messages that the page around the phone offers. False when this phone gets none. */
  async sendMessage(message: string): Promise<boolean> {
    const reply = await this.page.request.post("/sandbox/push", { data: { message } });
    const { notification } = await reply.json();
    if (notification) await this.emit({ type: "notification", ...notification });
    return Boolean(notification);
  }

  async calls(service: string): Promise<readonly PhoneCall[]> {
    return this.page.evaluate((name) => window.phone?.calls(name) ?? [], service);
  }

  // ---- its back end ----

  /** Breaks a route of this browser. `{ route }` alone mends it. */
  async fault(fault: Fault): Promise<void> {
    await this.page.request.post("/sandbox/faults", { data: fault });
  }

  /** Takes a route as `fault` does. Requests wait until the given function is called: what shows meanwhile can be seen, however busy the machine. */
  async hold(route: string): Promise<() => void> {
    let goOn = () => {};
    const end = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    const isHeld = ({ pathname }: URL) => pathname.startsWith(route.replace(/\*$/, ""));
    await this.page.route(isHeld, async (request) => {
      await end;
      await request.fallback();
    });
    return goOn;
  }

  async requests(path: string): Promise<RecordedRequest[]> {
    const reply = await this.page.request.get("/sandbox/requests");
    const requests = (await reply.json()) as RecordedRequest[];
    return requests.filter((request) => request.path === path);
  }

  /** Changes what the app loads from now on. `name` is that of the configuration to change. */
  async configure(change: (config: ModuleConfig) => void, name = ""): Promise<void> {
    const info = (await (await this.page.request.get(`${APP_INFO}?configuration=${name}`)).json()) as AppInfo;
    change(info.moduleConfig);
    await this.fault({ route: APP_INFO, body: info });
  }
}

export const test = base.extend<{ phone: Phone }>({
  phone: async ({ page, context, baseURL }, use) => {
    // The name under which the sandbox knows this browser, also before it opened a page.
    const id = `journey-${crypto.randomUUID()}`;
    await context.addCookies([{ name: BROWSER_COOKIE, value: id, url: baseURL }]);
    const errors: Error[] = [];
    page.on("pageerror", (error) => errors.push(error));
    // Clicks wait for the cover of their own accord, but scroll the page meanwhile.
    await page.addLocatorHandler(page.getByTestId("tapBlocker"), async () => {});
    await use(new Phone(page));
    if (errors[0]) throw errors[0];
  },
});

export { expect };
