// What each customer may do on the My Profile tab.
import { type Customer, chanTaiMan, lamChiWai, wongKaYan } from "./customers";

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
  /** When the customer last changed his details. */
  lastUpdateDate?: string;
}

const special = new Map<Customer, Permissions>([
  [chanTaiMan, { features: all, lastUpdateDate: "2026-11-02 10:20:30" }],
  [wongKaYan, { features: ["account", "settings", "support"] }],
  [lamChiWai, { features: ["settings", "support", "feedback"] }],
]);

const usual: Permissions = {
  features: all.filter((feature) => feature !== "insuredAccess"),
  lastUpdateDate: "2026-03-18 09:05:00",
};

export function profilePermissions(customer: Customer) {
  const { features, lastUpdateDate } = special.get(customer) ?? usual;
  return { features: features.map((feature) => ({ feature })), lastUpdateDate };
}
