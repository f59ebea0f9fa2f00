// Simulates the phone's step counter, for phones and browsers without one. It counts by the hour, even while the app is
// closed. Later calls return the same steps for the same hours.
import * as plainStore from "../storage/plainStore";

const HOUR_MS = 60 * 60 * 1000;
export const DAY_MS = 24 * HOUR_MS;

interface CountedHour {
  /** In ms since 1970, which doesn't depend on the time zone. */
  start: number;
  steps: number;
}

/** The key for walks that were added by hand: steps by the start of their hour. */
const WALKS = "phone/walks";

/** The time zone in which the customer lives. Their days don't change with the phone's time zone. */
const HOME_OFFSET_MS = 8 * HOUR_MS;

/**
 * Steps by the hour. On a workday, the customer walks to the office, to lunch and home. At the weekend, they get up
 * late.
 */
const workday = [
  0, 0, 0, 0, 0, 0, 90, 1150, 1700, 320, 240, 310, 1450, 780, 260, 290, 240, 420, 1900, 960, 380, 210, 90, 20,
];
const weekend = [0, 0, 0, 0, 0, 0, 0, 60, 240, 520, 980, 760, 430, 390, 870, 920, 510, 340, 280, 410, 220, 130, 60, 20];

/** Returns a number around 1, which is always the same for the same hour or day. */
function variation(index: number): number {
  const mixed = Math.sin(index) * 43758.5453;
  return 0.7 + 0.6 * (mixed - Math.floor(mixed));
}

function stepsFrom(start: number, now: number): number {
  const home = new Date(start + HOME_OFFSET_MS);
  const day = Math.floor(home.getTime() / DAY_MS);
  const isWeekend = home.getUTCDay() % 6 === 0;
  const usual = (isWeekend ? weekend : workday)[home.getUTCHours()] ?? 0;
  const part = Math.min(1, (now - start) / HOUR_MS);
  return Math.floor(usual * variation(day) * variation(start / HOUR_MS) * part);
}

async function readWalks(): Promise<Record<string, number>> {
  const text = await plainStore.get(WALKS);
  return text ? JSON.parse(text) : {};
}

const hourOf = (time: number): number => time - (time % HOUR_MS);

/** Resolves with all hours from the one that contains `from` to the current one. */
export async function countSteps(from: number, now = Date.now()): Promise<CountedHour[]> {
  const walks = await readWalks();
  const first = hourOf(from);
  const count = (hourOf(now) - first) / HOUR_MS + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => {
    const start = first + index * HOUR_MS;
    return { start, steps: stepsFrom(start, now) + (walks[start] ?? 0) };
  });
}
