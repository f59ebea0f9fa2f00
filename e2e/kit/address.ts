// Reads the kit page's settings from its address, such as /kit?part=icons&lang=zh&os=android&fontScale=1.2.
// `platform/device/os` reads the last two.
const query = new URLSearchParams(window.location.search);

export const part = query.get("part");
export const language = query.get("lang") === "zh" ? "zh" : "en";

/** Returns the page's address with one setting changed. */
export function withSetting(name: string, value: string): string {
  const changed = new URLSearchParams(query);
  changed.set(name, value);
  return `/kit?${changed}`;
}

export const isSet = (name: string, value: string) => (query.get(name) ?? "") === value;
