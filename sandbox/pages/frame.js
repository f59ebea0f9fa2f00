// Simulates the phone's side of a web view. This is the first script of every page that the app shows in a frame. It
// adds `ReactNativeWebView`, asks the app before another page loads, and reports what happens in the page. The app's
// side is `FrameHost` in platform/webView/framedPage.ts.
(() => {
  const { address } = document.currentScript.dataset;
  if (address) history.replaceState(null, "", address);

  /** Finds the simulated web view around this page. The page may be in a frame of another page. */
  function findWebView() {
    for (let view = window; view !== view.parent && view.frameElement; view = view.parent) {
      const { webView } = view.frameElement;
      if (webView) return { host: webView, main: view };
    }
  }

  const found = findWebView();
  if (!found) return;
  const { host, main } = found;
  const isMain = main === window;

  window.ReactNativeWebView = { postMessage: (text) => host.message(String(text), location.href) };
  if (isMain) host.arrived();
  if (host.userAgent) Object.defineProperty(navigator, "userAgent", { get: () => host.userAgent });

  // ---- loads ----

  function kindOf({ navigationType, formData, sourceElement, userInitiated }) {
    if (navigationType === "traverse") return "backforward";
    if (navigationType === "reload") return "reload";
    if (sourceElement?.closest("a, area")) return "click";
    if (formData || sourceElement) return "formsubmit";
    return userInitiated ? "click" : "other";
  }

  navigation.addEventListener("navigate", (event) => {
    const { url, sameDocument } = event.destination;
    if (sameDocument) return;
    let mayLoad = false;
    try {
      // Like a phone's web view, don't load links to other apps. The browser would open those apps.
      mayLoad = host.shouldStart(url, kindOf(event), isMain) && /^(https?|about|blob|data):/.test(url);
    } finally {
      if (!mayLoad) event.preventDefault();
    }
  });

  if (isMain) navigation.addEventListener("currententrychange", () => host.moved());

  // ---- new windows open in place ----

  const inPlace = () => {
    if (isMain) return "_self";
    main.name ||= `page-${Math.random()}`;
    return main.name;
  };
  const leavesPage = (target) => Boolean(target) && target.toLowerCase() !== "_self" && !(target in window);

  function keepInPlace(element, attribute = "target") {
    const target = element?.getAttribute(attribute) ?? document.querySelector("base[target]")?.target;
    if (element && leavesPage(target)) element.setAttribute(attribute, inPlace());
  }

  window.addEventListener(
    "click",
    (event) => keepInPlace(event.composedPath().find((element) => element.matches?.("a[href], area[href]"))),
    true,
  );
  window.addEventListener(
    "submit",
    ({ target, submitter }) => {
      keepInPlace(target);
      if (submitter?.hasAttribute("formtarget")) keepInPlace(submitter, "formtarget");
    },
    true,
  );
  window.open = (url) => {
    if (url) main.location.assign(new URL(url, document.baseURI));
    return main;
  };

  // ---- history: this web view's own, not the one that all frames of the tab share ----

  if (isMain) {
    const go = (steps) => {
      const entry = navigation.entries()[navigation.currentEntry.index + steps];
      if (!entry) return;
      const { committed, finished } = navigation.traverseTo(entry.key);
      // Both promises reject if another load interrupts this one.
      committed.catch(() => undefined);
      finished.catch(() => undefined);
    };
    history.back = () => go(-1);
    history.forward = () => go(1);
    history.go = (steps) => (steps ? go(steps) : location.reload());
  }

  // ---- touches and keys, which the app doesn't get from inside a frame ----

  // Escape simulates Android's back button.
  window.addEventListener("keydown", ({ key }) => {
    if (key !== "Escape") return;
    main.frameElement.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
  });

  // Some pages for phones only listen to touches, so a mouse press has to send one.
  window.addEventListener(
    "pointerdown",
    ({ target, pointerType }) => {
      if (pointerType === "mouse") target.dispatchEvent(new Event("touchstart", { bubbles: true }));
    },
    true,
  );

  for (const type of ["pointerdown", "touchmove", "wheel"]) {
    window.addEventListener(type, () => host.touched(), { capture: true, passive: true });
  }
  window.addEventListener("keydown", () => host.typed(), true);
})();
