// `npm run bench`: compares the app's start with that of an empty React Native page, which the same tools have built.
// Both start without a cache in the same browser, with the processor at a quarter of its speed. Then compares the time
// from the PIN to the home screen at full speed, with all features and with the home feature alone. Only the ratios
// apply to other machines.
import { join } from "node:path";
import { type Browser, chromium as driver } from "@playwright/test";
import { serveBuiltApp } from "../sandbox/appFiles";
import { startSandbox } from "../sandbox/main";
import { buildSampleApp } from "./buildSampleApp";
import { chromium } from "./chromium";
import { exportApp, root } from "./expo";
import { measureUnlock, openPhone } from "./unlockTimes";

const ROUNDS = 20;
const SLOWED = 4;
/** The app may take at most this many times as long as the empty page. */
const LIMIT = 1.7;
const UNLOCK_ROUNDS = 10;
/**
 * From the PIN to the home screen, all features may take at most this many times as long as the home feature alone. Runs
 * of the same code vary from 1.4 to 2.2, and more rounds don't change that.
 */
const UNLOCK_LIMIT = 2.4;

interface Target {
  address: string;
  /** The text of a button on the first usable screen. On the empty page, it's the only text. */
  text: string;
}

const measures = {
  start: { label: "start", unit: "ms" },
  script: { label: "scripts", unit: "kB" },
  memory: { label: "memory", unit: "kB" },
};
type Figures = Record<keyof typeof measures, number>;

const READY = "first usable screen:";

/**
 * Returns a script that logs when the browser has first painted the text with nothing covering it. Buttons work by
 * then, since React handles presses before it draws. The page logs this by itself, since repeated questions from here
 * would slow it down. The script is a string because tsx would add helpers to a function.
 */
const watchFor = (text: string) => `
  function isOnTop(element) {
    const { x, y, width, height } = element.getBoundingClientRect();
    return width > 0 && element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  }
  function look() {
    const found = document.evaluate('//*[text()=${JSON.stringify(text)}]', document, null, 9, null).singleNodeValue;
    if (found && isOnTop(found)) found.setAttribute("elementtiming", "usable");
    else requestAnimationFrame(look);
  }
  new PerformanceObserver((list) => {
    for (const { renderTime } of list.getEntries()) console.info("${READY}", renderTime);
  }).observe({ type: "element" });
  look();
`;

const SCRIPT_BYTES = `
  performance.getEntriesByType("resource")
    .filter(({ initiatorType }) => initiatorType === "script")
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0)
`;

async function measure(browser: Browser, { address, text }: Target): Promise<Figures> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: "en-HK" });
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  // Starts the browser's process for this site. This can take 70 ms, but sometimes the browser has one ready.
  await page.goto(`${address}/sandbox/requests`);
  await tools.send("Emulation.setCPUThrottlingRate", { rate: SLOWED });
  await page.addInitScript(watchFor(text));
  const ready = page.waitForEvent("console", (message) => message.text().startsWith(READY));
  await page.goto(`${address}/app`, { waitUntil: "commit" });
  const start = Number((await ready).text().slice(READY.length));

  // Scripts and memory are measured for the whole app, which continues to load after the first usable screen.
  await tools.send("Emulation.setCPUThrottlingRate", { rate: 1 });
  await page.waitForLoadState("networkidle");
  const script = await page.evaluate<number>(SCRIPT_BYTES);
  await tools.send("Performance.enable");
  await tools.send("HeapProfiler.collectGarbage");
  const { metrics } = await tools.send("Performance.getMetrics");
  const memory = metrics.find(({ name }) => name === "JSHeapUsedSize")?.value ?? 0;
  await context.close();
  return { start, script: script / 1000, memory: memory / 1000 };
}

const median = (numbers: number[]): number => numbers.sort((a, b) => a - b)[numbers.length >> 1] ?? 0;

function summary(rounds: Figures[]): Figures {
  const of = (name: keyof Figures) => median(rounds.map((figures) => figures[name]));
  return { start: of("start"), script: of("script"), memory: of("memory") };
}

async function bench() {
  const emptyPage = join(root, "dist/emptyPage");
  await exportApp(emptyPage, ["--platform", "web"], { folder: join(root, "scripts/emptyPage") });
  const sandboxes = [
    await startSandbox(serveBuiltApp(emptyPage)),
    await startSandbox(serveBuiltApp(await buildSampleApp())),
  ] as const;
  const [empty, app] = sandboxes;
  const browser = await driver.launch(chromium());
  const rounds: { empty: Figures; app: Figures }[] = [];
  const unlocks: { home: number; all: number }[] = [];
  try {
    // The pages take turns, so that other work on the machine affects both. The first round only warms up.
    for (let round = 0; round <= ROUNDS; round += 1) {
      rounds.push({
        empty: await measure(browser, { address: empty.address, text: "Ready" }),
        app: await measure(browser, { address: app.address, text: "LOGIN / REGISTER" }),
      });
    }
    const home = await openPhone(browser, app.address, "home");
    const all = await openPhone(browser, app.address, "all");
    for (let round = 0; round <= UNLOCK_ROUNDS; round += 1) {
      unlocks.push({ home: await measureUnlock(home), all: await measureUnlock(all) });
    }
  } finally {
    await browser.close();
    for (const sandbox of sandboxes) sandbox.stop();
  }
  report(summary(rounds.slice(1).map((round) => round.empty)), summary(rounds.slice(1).map((round) => round.app)));
  reportUnlock(median(unlocks.slice(1).map(({ home }) => home)), median(unlocks.slice(1).map(({ all }) => all)));
}

/** Lets the command fail at its end, so that all figures are shown. */
function fail(reason: string): void {
  console.error(reason);
  process.exitCode = 1;
}

function report(empty: Figures, app: Figures): void {
  const row = (cells: string[]) =>
    console.log(cells.map((cell, i) => (i ? cell.padStart(12) : cell.padEnd(8))).join(""));
  row(["", "empty page", "app", "ratio"]);
  for (const [name, { label, unit }] of Object.entries(measures)) {
    const [base, own] = [empty[name as keyof Figures], app[name as keyof Figures]];
    row([label, `${base.toFixed(0)} ${unit}`, `${own.toFixed(0)} ${unit}`, (own / base).toFixed(2)]);
  }
  const ratio = app.start / empty.start;
  if (ratio > LIMIT) fail(`The app takes ${ratio.toFixed(2)} times as long as the empty page, over ${LIMIT}.`);
}

function reportUnlock(home: number, all: number): void {
  const ratio = all / home;
  console.log(
    `PIN to home screen: ${home.toFixed(0)} ms alone, ${all.toFixed(0)} ms with all features: ${ratio.toFixed(2)}`,
  );
  if (ratio > UNLOCK_LIMIT) {
    fail(`With all features, the home screen takes ${ratio.toFixed(2)} times as long, over ${UNLOCK_LIMIT}.`);
  }
}

bench().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
