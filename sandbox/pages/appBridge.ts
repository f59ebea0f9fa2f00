/** Functions for the scripts of the insurer's pages: they send messages to the app, and receive its messages. */
export const appBridge = `
  const post = (action, payload) =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@VIMO_JS/" + action, messageId: 1, payload }));

  /** Opens a link of the app. The link has no scheme. */
  const goTo = (url) => post("GO_TO", { url });

  const onMessage = (listener) =>
    document.addEventListener("reactNativeMessage", ({ detail }) =>
      listener(typeof detail === "string" ? JSON.parse(detail) : detail));
`;

/** For pages whose links name no title: shows the page's own heading in the app's top bar. */
export const pageTitleScript = `
  ${appBridge}
  const showTitle = () => post("SET_NAV_TITLE", { title: document.querySelector("h1").textContent });
  showTitle();
  // The browser may restore the page from its cache, without running this script again.
  addEventListener("pageshow", ({ persisted }) => persisted && showTitle());
`;

/** Makes buttons with `data-link` open that link in the app. */
export const followLinksScript = `
  for (const button of document.querySelectorAll("[data-link]"))
    button.addEventListener("click", () => goTo(button.dataset.link));
`;
