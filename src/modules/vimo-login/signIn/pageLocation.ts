/** A script that reports the page's address, now and after each change. The hosted pages change it without a load. */
export const REPORT_LOCATION = `(function () {
  if (window.vimoReportsLocation) return;
  window.vimoReportsLocation = true;
  var reported;
  var report = () => {
    if (location.href === reported) return;
    reported = location.href;
    window.ReactNativeWebView.postMessage(
      JSON.stringify({ action: "@VIMO_JS/POP_STATE", payload: { href: reported } }));
  };
  report();
  new MutationObserver(report).observe(document.body, { childList: true, subtree: true });
})();`;
