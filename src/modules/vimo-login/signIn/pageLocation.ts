/** Reports where the page is, now and whenever it has changed: the hosted pages move without loading. */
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
