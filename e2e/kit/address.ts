// The page's address says everything: /kit?part=icons&lang=zh&os=android&fontScale=1.2. The last two are read
// by `platform/device/os`.
const query = new URLSearchParams(window.location.search);

export const part = query.get("part");
export const language = query.get("lang") === "zh" ? "zh" : "en";

/** The same page with one thing changed. */
export function withSetting(name: string, value: string): string {
  const changed = new URLSearchParams(query);
  changed.set(name, value);
  return `/kit?${changed}`;
}

export const isSet = (name: string, value: string) => (query.get(name) ?? "") === value;
