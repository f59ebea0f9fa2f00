// The list of network clinics.
import { html } from "hono/html";
import { areas, type Clinic, clinics, isInMacau } from "../data/clinics";
import type { Customer } from "../data/customers";
import { pageTitleScript } from "./appBridge";
import { callButton, insurerPage, type Language } from "./pageLayout";

/**
 * Renders every clinic as a card and lets the customer narrow the list in the browser. The server
 * marks the cards that are hidden at first, and the script later recomputes the same "filtered"
 * class from each card's data attributes. Both sides therefore have to agree on the class and
 * attribute names.
 */
const texts = {
  en: {
    title: "Find a Clinic",
    text: "Show your health card, and you pay nothing at the counter. No appointment is needed.",
    where: "Where?",
    everywhere: "Everywhere",
    sundays: "Open on Sunday",
    hours: "Monday to Saturday, 9 a.m. to 7 p.m.",
    sunday: "Sunday ",
  },
  zh: {
    title: "尋找診所",
    text: "出示醫療卡即可免找數，無須預約。",
    where: "地區",
    everywhere: "所有地區",
    sundays: "星期日應診",
    hours: "星期一至六 上午9時至下午7時",
    sunday: "星期日 上午9時",
  },
};

/** Hides the clinics that don't match the chosen area and opening hours. */
export const clinicListScript = `
  for (const fields of document.querySelectorAll(".clinics")) {
    const { area, sunday } = fields.elements;
    fields.addEventListener("change", () => {
      for (const { dataset, classList } of document.querySelectorAll(".clinic"))
        classList.toggle("filtered", (area.value && area.value !== dataset.area) || (sunday.checked && !dataset.sunday));
    });
  }
`;

function clinicCard(language: Language, { area, name, address, phone, sunday }: Clinic, chosen: string) {
  const t = texts[language];
  // Only the first space is removed, so a number may have no more than one. In Macau, "2800 1234"
  // becomes "tel:+85328001234".
  const link = `tel:+${area === "macau" ? "853" : "852"}${phone.replace(" ", "")}`;
  // The class is set here because the script only reacts to changes and does nothing on load. An
  // empty `data-sunday` counts as false in the script, so it stands for a clinic that is closed on
  // Sunday.
  return html`<section class="card clinic ${chosen && chosen !== area ? "filtered" : ""}" data-area="${area}" data-sunday="${sunday ? "yes" : ""}">
    <h2>${name[language]}</h2>
    <p>${address[language]}<br>${t.hours}${sunday ? html`<br>${t.sunday}${sunday[language]}` : ""}</p>
    ${callButton(language, { link, number: phone }, "plain")}
  </section>`;
}

/** Returns the clinics with their filters. For customers in Macau, the list starts with only the clinics there. */
export function clinicList(language: Language, customer: Customer | undefined) {
  const t = texts[language];
  // The empty string means every area. It is also the value of the first option, so both filters
  // treat it as no filter.
  const chosen = isInMacau(customer) ? "macau" : "";
  // The script finds the form by its class and the fields by the names `area` and `sunday`. A page
  // that shows this list needs `clinicListScript` too, or the filters do nothing.
  return html`
    <style>.filtered { display: none }</style>
    <p>${t.text}</p>
    <form class="clinics">
      <label for="area">${t.where}</label>
      <select id="area" name="area">
        <option value="">${t.everywhere}</option>
        ${Object.entries(areas).map(([area, name]) => html`<option value="${area}" ${area === chosen ? "selected" : ""}>${name[language]}</option>`)}
      </select>
      <label class="choice"><input name="sunday" type="checkbox">${t.sundays}</label>
    </form>
    ${clinics.map((clinic) => clinicCard(language, clinic, chosen))}`;
}

export function clinicsPage(language: Language, customer: Customer | undefined) {
  const { title } = texts[language];
  return insurerPage(
    language,
    title,
    html`<h1>${title}</h1>${clinicList(language, customer)}`,
    pageTitleScript + clinicListScript,
  );
}
