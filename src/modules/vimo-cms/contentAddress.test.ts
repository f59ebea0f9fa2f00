import { resetForTests } from "@/framework/resetForTests";
import { simulate } from "@/platform/simulator";
import { getContentSource } from "./contentAddress";

const SITE = "https://content.jov.example/${language}";
const customer = { token: "T1", jovId: "JOV 1", ga4ClientId: "G1" };

beforeEach(() => {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });
});

test.each`
  url                                                | baseUrl                 | visitor     | uri                                                                                         | token
  ${"/news?page=2"}                                  | ${SITE}                 | ${customer} | ${"https://content.jov.example/zh/news?page=2&env=app&jovId=JOV%201&ga4ClientId=G1"}        | ${"T1"}
  ${"news"}                                          | ${SITE}                 | ${{}}       | ${"https://content.jov.example/zh/news?env=app&jovId=&ga4ClientId="}                        | ${null}
  ${"https://content.jov.example/a?env=b#end"}       | ${SITE}                 | ${customer} | ${"https://content.jov.example/a?env=b&env=app&jovId=JOV%201&ga4ClientId=G1#end"}           | ${"T1"}
  ${"https://shop.jov.example/"}                     | ${SITE}                 | ${customer} | ${"https://shop.jov.example/?env=app&jovId=JOV%201&ga4ClientId=G1"}                         | ${null}
  ${"https://a.content.jov.example/"}                | ${SITE}                 | ${customer} | ${"https://a.content.jov.example/?env=app&jovId=JOV%201&ga4ClientId=G1"}                    | ${null}
  ${"https://evil.example/?content.jov.example"}     | ${SITE}                 | ${customer} | ${"https://evil.example/?content.jov.example&env=app&jovId=&ga4ClientId=G1"}                | ${null}
  ${"https://content.jov.example@evil.example/news"} | ${SITE}                 | ${customer} | ${"https://content.jov.example@evil.example/news?env=app&jovId=&ga4ClientId=G1"}            | ${null}
  ${"//evil.example/news"}                           | ${SITE}                 | ${customer} | ${"https://content.jov.example/zh//evil.example/news?env=app&jovId=JOV%201&ga4ClientId=G1"} | ${"T1"}
  ${"/news"}                                         | ${"http://jov.example"} | ${customer} | ${"http://jov.example/news?env=app&jovId=&ga4ClientId=G1"}                                  | ${null}
  ${"/news"}                                         | ${""}                   | ${customer} | ${null}                                                                                     | ${null}
  ${"javascript:alert(1)"}                           | ${SITE}                 | ${customer} | ${null}                                                                                     | ${null}
  ${undefined}                                       | ${SITE}                 | ${customer} | ${null}                                                                                     | ${null}
`("$url on $baseUrl loads $uri with the token $token", ({ url, baseUrl, visitor, uri, token }) => {
  const page = getContentSource(url, { baseUrl, lang: "zh", ...visitor });
  expect(page?.uri ?? null).toBe(uri);
  expect(page?.headers).toEqual(token ? { Authorization: `Bearer ${token}` } : undefined);
});
