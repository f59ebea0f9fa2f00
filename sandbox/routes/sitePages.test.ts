import { BROWSER_COOKIE } from "../browsers";
import { ngWaiKeung } from "../data/customers";
import { createSandbox } from "../server";

const sandbox = createSandbox();
const query = `customer=${ngWaiKeung.jovId}`;
const headers = { cookie: `${BROWSER_COOKIE}=settings` };

const chosen = async () => {
  const page = await (await sandbox.request(`/web/zh/customerprofile/preferences?${query}`, { headers })).text();
  return [...page.matchAll(/value="(.*?)" required checked/g)].map(([, option]) => option);
};

test("a page of settings shows what holds, in whichever language it was chosen", async () => {
  expect(await chosen()).toEqual(["郵寄", "每月一次"]);
  const form = { "content-type": "application/x-www-form-urlencoded" };
  await sandbox.request(`/web/en/forms/preferences?${query}`, {
    method: "POST",
    headers: { ...headers, ...form },
    body: "documents=By+e-mail&offers=Never",
  });
  expect(await chosen()).toEqual(["電郵", "不接收"]);
});
