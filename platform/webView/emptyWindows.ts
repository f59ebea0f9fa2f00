/**
 * Some pages open an empty window at a press, and give it an address later, mostly for a payment. The web views of
 * phones can't open windows, so the address opens in the page's own place. Whatever the page writes into the window
 * before that is never shown.
 */
export const EMPTY_WINDOWS_SCRIPT = `(() => {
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
