import { maintenanceText } from "./maintenanceText";
import "./allTexts";

const en = { title: "Back soon" };
const zh = { title: "維護中" };

test.each([
  ["the text in the customer's language", "zh", { en, zh }, zh],
  ["the English text", "zh", { en }, en],
  ["the text in any other language", "en", { zh }, zh],
  ["the app's own text", "en", {}, { content: "請稍後再試。\nPlease try again later." }],
])("the maintenance page shows %s", (_what, language, texts, expected) => {
  expect(maintenanceText({ status: "MAINTENANCE", ...texts }, language)).toEqual(expected);
});
