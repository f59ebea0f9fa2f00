import { BROWSER_COOKIE } from "../browsers";
import { hoSukYi } from "../data/customers";
import { createSandbox } from "../server";
import { issueTokens } from "../tokens";

const sandbox = createSandbox();
const headers = { cookie: `${BROWSER_COOKIE}=walker` };

test("a customer who joins a challenge appears in its ranking, and in no other", async () => {
  const { access_token: token } = issueTokens(
    { id: "", faults: [], requests: [], data: new Map() },
    hoSukYi,
    "wellness",
  );
  const rankings = async () => {
    const page = await sandbox.request(`/web/en/wellness/app?page=challenges&token=${token}`, { headers });
    return (await page.text()).match(/\d\. Suk Yi/g);
  };
  expect(await rankings()).toBeNull();
  await sandbox.request(`/web/en/forms/challenge?subject=harbour&customer=${hoSukYi.jovId}`, {
    method: "POST",
    headers: { ...headers, "content-type": "application/x-www-form-urlencoded" },
    body: "nickname=Suk+Yi",
  });
  expect(await rankings()).toEqual(["5. Suk Yi"]);
});
