/**
 * Pages open an empty window at a press and fill it once they know with what: with a payment, mostly. A phone's web view
 * has none to give, so the address comes in the page's own place. What is written there meanwhile nobody sees.
 */
export const EMPTY_WINDOWS = `(() => {
  const { open } = window;
  const empty = () => ({
    document: window.document.implementation.createHTMLDocument(),
    closed: false,
    close() {},
    focus() {},
    get location() {
      return window.location;
    },
    set location(address) {
      window.location.href = address;
    },
  });
  window.open = (address, ...rest) =>
    address && address !== "about:blank" ? open.call(window, address, ...rest) : empty();
})(); true;`;
