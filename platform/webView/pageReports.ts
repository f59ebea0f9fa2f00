// What the phones' web view can't tell of its pages. A script of ours does, and any page could say the same. That Android
// has "saved" a file our patch of the package reports.

const MARK = "vimo-page-report:";

/**
 * Keys are told at most every few seconds, and forms because Android asks nobody before it sends one.
 *
 * Files that a page has made itself only the page can read. Most forget them right after the press.
 */
export const REPORTER = `(() => {
  const report = (what) => window.ReactNativeWebView?.postMessage(${JSON.stringify(MARK)} + what);
  const { createObjectURL } = URL;
  let made;
  URL.createObjectURL = (file) => {
    const url = createObjectURL.call(URL, file);
    made = { url, file };
    return url;
  };
  window.vimoReadFile = async (url) => {
    if (/^data:[^,]*;base64,/i.test(url)) return report("file " + url);
    const reader = new FileReader();
    reader.onload = () => report("file " + reader.result);
    try {
      reader.readAsDataURL(made?.url === url ? made.file : await (await fetch(url)).blob());
    } catch {
      report("file ");
    }
  };
  let last = -5000;
  const notice = () => {
    if (performance.now() - last < 5000) return;
    last = performance.now();
    report("typing");
  };
  for (const type of ["keydown", "input"]) window.addEventListener(type, notice, true);
  window.navigation?.addEventListener("navigate", ({ formData }) => formData && report("form"));
})(); true;`;

/** The answer is a report: "file", and the content as a data address, if it can be read. */
export const readFileScript = (url: string): string => `window.vimoReadFile?.(${JSON.stringify(url)}); true;`;

/** Nothing when the page itself has posted it. */
export const readReport = (data: string): string | undefined =>
  data.startsWith(MARK) ? data.slice(MARK.length) : undefined;
