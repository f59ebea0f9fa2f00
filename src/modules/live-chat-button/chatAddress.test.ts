import { type ChatVisit, chatAddress } from "./chatAddress";

const CHAT = "https://vimo-chatbot.example/en";

test.each<[what: string, template: string, visit: Partial<ChatVisit>, address: string]>([
  ["nothing to tell", CHAT, {}, `${CHAT}?`],
  ["a query of its own", `${CHAT}?b=\${buildNumber}`, { source: "a&b" }, `${CHAT}?b=7&source=a%26b`],
  [
    "all in order, in letters for addresses",
    CHAT,
    { cameFrom: "主頁>>?", errorCode: "E1", channel: "app" },
    `${CHAT}?channel=app&error_code=RTE&page_id=5Li76aCBPj4_`,
  ],
  ["no address in this language", "", { cameFrom: "home" }, ""],
])("the chat's address with %s", (_what, template, visit, address) => {
  expect(chatAddress(template, { buildNumber: "7", cameFrom: "", ...visit })).toBe(address);
});
