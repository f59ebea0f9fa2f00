// What the phones' web view can't tell of its pages. A script of ours does, and any page could say the same.

const MARK = "vimo-page-report:";

/** Keys are told at most every few seconds, and forms because Android asks nobody before it sends one. */
export const REPORTER = `(() => {
  const report = (what) => window.ReactNativeWebView?.postMessage(${JSON.stringify(MARK)} + what);
  let last = -5000;
  const notice = () => {
    if (performance.now() - last < 5000) return;
    last = performance.now();
    report("typing");
  };
  for (const type of ["keydown", "input"]) window.addEventListener(type, notice, true);
  window.navigation?.addEventListener("navigate", ({ formData }) => formData && report("form"));
})(); true;`;

/** Nothing when the page itself has posted it. */
export const readReport = (data: string): string | undefined =>
  data.startsWith(MARK) ? data.slice(MARK.length) : undefined;
