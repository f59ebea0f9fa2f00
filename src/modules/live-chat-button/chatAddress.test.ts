import { type ChatVisit, chatAddress } from "./chatAddress";

const CHAT = "https://vimo-chatbot.example/en";

test.each<[what: string, template: string, visit: Partial<ChatVisit>, address: string]>([
  ["no details of the visit", CHAT, {}, `${CHAT}?`],
  ["a template with its own query", `${CHAT}?b=\${buildNumber}`, { source: "a&b" }, `${CHAT}?b=7&source=a%26b`],
  [
    "all details, encoded for addresses",
    CHAT,
    { cameFrom: "主頁>>?", errorCode: "E1", channel: "app" },
    `${CHAT}?channel=app&error_code=RTE&page_id=5Li76aCBPj4_`,
  ],
  ["no address in this language", "", { cameFrom: "home" }, ""],
])("the chat's address: %s", (_what, template, visit, address) => {
  expect(chatAddress(template, { buildNumber: "7", cameFrom: "", ...visit })).toBe(address);
});
