// The plans in the insurer's shop, with their prices and promotion codes.
import type { Texts } from "./configuration";
import type { FormName } from "./forms";
import { healthForLife, homeAndHelper, type Product, travel } from "./products";

interface Price {
  price: Texts;
  /** The amount of the first payment, for the button. */
  firstPayment: Texts;
}

interface Plan extends Price {
  name: Texts;
  /** The policy that the customer gets, and the start of its number. */
  product: Product;
  series: string;
  /** Promotion codes, each with its price and a few words on the discount. */
  codes: ReadonlyMap<string, Price & { discount: Texts; form?: FormName }>;
}

const same = (text: string): Texts => ({ en: text, zh: text });

/** `premium` is per month. */
function healthPlan(premium: number): Plan {
  const firstPayment = same(`HK$${premium}`);
  return {
    name: { en: "Health insurance for life", zh: "終身醫療保險" },
    product: healthForLife,
    series: "506-100",
    price: { en: `${firstPayment.en} a month`, zh: `每月${firstPayment.zh}` },
    firstPayment,
    codes: new Map([
      [
        "HEALTH27",
        {
          discount: { en: "first month free", zh: "首月免費" },
          price: {
            en: `${firstPayment.en} a month, from the second month on`,
            zh: `由第二個月起，每月${firstPayment.zh}`,
          },
          firstPayment: { en: "HK$0 this month", zh: "首月HK$0" },
        },
      ],
    ]),
  };
}

export const plansForSale: ReadonlyMap<string, Plan> = new Map<string, Plan>([
  ["health", healthPlan(420)],
  [
    "travel",
    {
      name: { en: "Travel insurance", zh: "旅遊保險" },
      product: travel,
      series: "TR2026",
      price: { en: "HK$1,350 a year", zh: "每年HK$1,350" },
      firstPayment: same("HK$1,350"),
      codes: new Map([
        [
          "YEAR20",
          {
            discount: { en: "20% off", zh: "八折優惠" },
            price: { en: "HK$1,080 instead of HK$1,350 a year", zh: "每年HK$1,080（原價HK$1,350）" },
            firstPayment: same("HK$1,080"),
          },
        ],
        [
          "TWO4HALF",
          {
            discount: { en: "second traveller pays half", zh: "第二位旅客半價" },
            price: {
              en: "HK$2,025 instead of HK$2,700 a year, for both of you",
              zh: "二人每年共HK$2,025（原價HK$2,700）",
            },
            firstPayment: same("HK$2,025"),
            form: "purchase-for-two",
          },
        ],
      ]),
    },
  ],
  [
    "home-helper",
    {
      name: { en: "Home & helper", zh: "家居及家傭保險" },
      product: homeAndHelper,
      series: "HH2026",
      price: { en: "HK$1,560 a year", zh: "每年HK$1,560" },
      firstPayment: same("HK$1,560"),
      codes: new Map([
        [
          "HOME2",
          {
            discount: { en: "two months free", zh: "兩個月免費" },
            price: { en: "HK$1,560 for 14 months instead of 12", zh: "HK$1,560，保障14個月（原為12個月）" },
            firstPayment: same("HK$1,560"),
          },
        ],
      ]),
    },
  ],
]);

interface Answers {
  dob?: string;
  /** "Y" for smokers. */
  habit?: string;
}

const YEAR_MS = 365.25 * 24 * 60 * 60 * 1000;

/** Returns the plan. If the customer has answered the questions, the health plan's price depends on the answers. */
export function planFor(id: string, { dob, habit }: Answers): Plan | undefined {
  if (id !== "health" || !dob) return plansForSale.get(id);
  const age = Math.floor((Date.now() - Date.parse(dob)) / YEAR_MS);
  return healthPlan(300 + 3 * age + (habit === "Y" ? 90 : 0));
}
