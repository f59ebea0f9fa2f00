// The functions that each customer sees on the My Profile tab.
import { toHongKongTime } from "../days";
import { type Customer, chanTaiMan, lamChiWai, wongKaYan, yipPuiShan } from "./customers";

const all = [
  "changeContact",
  "password",
  "news",
  "account",
  "preferences",
  "support",
  "insuredAccess",
  "settings",
  "feedback",
];

interface Permissions {
  features: readonly string[];
  /** When the customer last changed their details. */
  lastUpdateDate?: string;
}

/** Customers who differ from `usual`, by their id. */
const special = new Map<string, Permissions>([
  [chanTaiMan.jovId, { features: all, lastUpdateDate: "2026-11-02 10:20:30" }],
  [yipPuiShan.jovId, { features: all, lastUpdateDate: "2024-02-12 14:05:00" }],
  [wongKaYan.jovId, { features: ["account", "settings", "support"] }],
  [lamChiWai.jovId, { features: ["settings", "support", "feedback"] }],
]);

const usual: Permissions = {
  features: all.filter((feature) => feature !== "insuredAccess"),
  lastUpdateDate: "2026-03-18 09:05:00",
};

/** `changedAt` is when the customer changed their details in this sandbox, if they did. */
export function profilePermissions({ jovId }: Customer, changedAt?: number) {
  const { features, lastUpdateDate } = special.get(jovId) ?? usual;
  return {
    features: features.map((feature) => ({ feature })),
    lastUpdateDate: changedAt ? toHongKongTime(changedAt) : lastUpdateDate,
  };
}
