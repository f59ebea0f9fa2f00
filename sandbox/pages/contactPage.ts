// The contact centre's page. The chat and other pages open it.
import { html } from "hono/html";
import { isInMacau } from "../data/clinics";
import type { Customer } from "../data/customers";
import { phones } from "../data/phones";
import { callButton, hotline, insurerPage, type Language } from "./pageLayout";

/**
 * Shows how to reach the contact centre, adapted to what is known about the visitor. The customer
 * decides the greeting, the advice and the phone hours, while the app's name only adds a note.
 * Without either, the page still works and shows the general texts.
 */
const texts = {
  en: {
    title: "Talk to our people",
    hello: "Hello, ",
    known: "We know who you are, so there's no need to give us your details again.",
    unknown: "Please have your policy number at hand.",
    app: "You are writing from the app.",
    phone: "By phone",
    hours: "Every day from 8 a.m. to 10 p.m.",
    macau: "Macau: Monday to Friday from 9 a.m. to 6 p.m.",
    hongKong: "Hong Kong: every day from 8 a.m. to 10 p.m.",
    visit: "In person",
    address: "Ground floor, Harbour Tower, 18 Quay Street, Kowloon. Monday to Friday from 9 a.m. to 5.30 p.m.",
  },
  zh: {
    title: "聯絡客戶服務主任",
    hello: "您好，",
    known: "我們已確認您的身份，您無須再次提供個人資料。",
    unknown: "請準備您的保單號碼。",
    app: "您正透過應用程式聯絡我們。",
    phone: "致電",
    hours: "每日上午8時至晚上10時",
    macau: "澳門：星期一至五，上午9時至下午6時",
    hongKong: "香港：每日上午8時至晚上10時",
    visit: "親臨",
    address: "九龍碼頭街18號海港大樓地下。星期一至五，上午9時至下午5時30分。",
  },
};

interface Visitor {
  /** Identified by the token in the page's address. */
  customer?: Customer;
  /** The app's name, from the request's header. */
  app?: string;
}

export function contactPage(language: Language, { customer, app }: Visitor) {
  const t = texts[language];
  // Undefined for a visitor who isn't identified, and then the greeting is left out. A customer
  // without an English name gets no greeting either, but still reads that we know who they are.
  const name = customer?.profile.englishName;
  // Customers in Macau get their own number first. The Hong Kong hours come last in that branch
  // because the hotline's button follows in both cases.
  const content = html`
    <h1>${t.title}</h1>
    ${name && html`<p><b>${t.hello}${name}</b></p>`}
    <p>${customer ? t.known : t.unknown}</p>
    ${app && html`<p class="note">${t.app}</p>`}
    <h2>${t.phone}</h2>
    ${
      isInMacau(customer)
        ? html`<p>${t.macau}</p>${callButton(language, phones.macau)}<br><p>${t.hongKong}</p>`
        : html`<p>${t.hours}</p>`
    }
    ${hotline(language)}
    <h2>${t.visit}</h2><p>${t.address}</p>`;
  return insurerPage(language, t.title, content);
}
