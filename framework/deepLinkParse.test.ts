import { deepLinkParse } from "./deepLinkParse";

test.each([
  [
    "vivuzizer://vimo-common/shareTemplate?templateId=demoUrl",
    "vimo-common",
    "/shareTemplate",
    { templateId: "demoUrl" },
  ],
  ["vivuzizer://Vimo-EB?a=1+2&a=%26&b", "vimo-eb", "", { a: ["1 2", "&"], b: "" }],
  ["vimo-webview?url=https%3A%2F%2Fa.hk%2F%3Fx%3D1#top", "", "vimo-webview", { url: "https://a.hk/?x=1" }],
  [
    "vivuzizer://host/path?constructor=1&__proto__=2",
    "host",
    "/path",
    JSON.parse('{"constructor":"1","__proto__":"2"}'),
  ],
  ["vivuzizer://host?broken=%E0%A4%A", "", "", {}],
  ["", "", "", {}],
])("%s", (link, host, pathname, query) => {
  expect(deepLinkParse(link)).toEqual({ host, pathname, query });
});
