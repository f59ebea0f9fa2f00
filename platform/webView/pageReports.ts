// Events that the web views of phones don't report themselves. A script in each page reports them instead, and any page
// could fake them. "saved" comes from our patch of the package: Android has saved a file.

const REPORT_PREFIX = "vimo-page-report:";

/**
 * Reports typing, at most every five seconds. Reports forms, because Android sends them without asking.
 *
 * Keeps the last file that the page has created. Only the page can read such a file, and most pages forget it right
 * after the press.
 */
export const REPORTER_SCRIPT = `(() => {
  const report = (what) => window.ReactNativeWebView?.postMessage(${JSON.stringify(REPORT_PREFIX)} + what);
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

/**
 * Returns a script that reports "file " and the file's content as a data address. The address is missing if the file
 * can't be read.
 */
export const readFileScript = (url: string): string => `window.vimoReadFile?.(${JSON.stringify(url)}); true;`;

/** Returns undefined for messages of the page itself. */
export const readReport = (data: string): string | undefined =>
  data.startsWith(REPORT_PREFIX) ? data.slice(REPORT_PREFIX.length) : undefined;
