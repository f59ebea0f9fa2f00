/** What the scripts of the insurer's pages need to talk with the app around them. */
export const appBridge = `
  const post = (action, payload) =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@VIMO_JS/" + action, messageId: 1, payload }));

  /** A link of the app, without its scheme. */
  const goTo = (url) => post("GO_TO", { url });

  const onMessage = (hear) =>
    document.addEventListener("reactNativeMessage", ({ detail }) =>
      hear(typeof detail === "string" ? JSON.parse(detail) : detail));
`;

/** For pages that people open under no name: the app's bar above them shows their title. */
export const ownTitle = `
  ${appBridge}
  const showTitle = () => post("SET_NAV_TITLE", { title: document.querySelector("h1").textContent });
  showTitle();
  // Also when a step back brings the page as it was left.
  addEventListener("pageshow", ({ persisted }) => persisted && showTitle());
`;

/** For buttons that name a link of the app. */
export const followLinks = `
  for (const button of document.querySelectorAll("[data-link]"))
    button.addEventListener("click", () => goTo(button.dataset.link));
`;
