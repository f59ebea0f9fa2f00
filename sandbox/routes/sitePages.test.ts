/*
 * Posts forms as one customer and reads the site's pages back to see that the answers show up
 * there. Both tests share one sandbox and one browser cookie, so what they send stays stored
 * between them; they don't collide because they use different forms. Answers are sent on the
 * English site and read on the Chinese one, which also covers the change of language.
 */
import { BROWSER_COOKIE } from "../browsers";
import { ngWaiKeung } from "../data/customers";
import { createSandbox } from "../server";

const sandbox = createSandbox();
const query = `customer=${ngWaiKeung.jovId}`;
const headers = { cookie: `${BROWSER_COOKIE}=settings`, "content-type": "application/x-www-form-urlencoded" };

const show = async (page: string) => (await sandbox.request(`/web/zh/${page}?${query}`, { headers })).text();
const send = (form: string, answers: Record<string, string>) =>
  sandbox.request(`/web/en/forms/${form}?${query}`, {
    method: "POST",
    headers,
    body: String(new URLSearchParams(answers)),
  });

const chosen = async () => {
  const page = await show("customerprofile/preferences");
  // Finds the checked options in page order. It relies on `required checked` directly following
  // the value, so a change to the attributes' order in the markup would give an empty list.
  return [...page.matchAll(/value="(.*?)" required checked/g)].map(([, option]) => option);
};

test("a settings page shows the current choice, even if it was made in the other language", async () => {
  // These are the choices before anything is sent, so this must run before the post below.
  expect(await chosen()).toEqual(["郵寄", "每月一次"]);
  await send("preferences", { documents: "By e-mail", offers: "Never" });
  expect(await chosen()).toEqual(["電郵", "不接收"]);
});

test("new contact details appear in all forms that ask for them", async () => {
  expect(await show("customerprofile/changecontact")).toContain('value="House 9, 3 Castle Peak Road, Tuen Mun"');
  await send("contact-details", { email: "ng@jov.example", mobile: "61112222", address: '彌敦道1號 "A&B" 大廈' });
  // The quotes and the ampersand must arrive escaped, since the address sits inside an attribute:
  // a bare quote would end the value early.
  expect(await show("customerprofile/changecontact")).toContain('value="彌敦道1號 &quot;A&amp;B&quot; 大廈"');
  // The number was sent with another form, so this shows that contact details are shared between
  // forms.
  expect(await show("services/myagents")).toContain('value="61112222"');
});
