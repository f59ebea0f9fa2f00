// Adds texts to a live region, which browsers announce. The region is in a closed shadow root, so that tests find each
// text only once in the page.
const SAID_MS = 5000;

let region: HTMLElement | undefined;

function createRegion(): HTMLElement {
  const host = document.body.appendChild(document.createElement("div"));
  host.style.cssText = "position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)";
  const live = document.createElement("div");
  live.setAttribute("aria-live", "polite");
  host.attachShadow({ mode: "closed" }).append(live);
  return live;
}

export function announce(text: string): void {
  if (!text) return;
  region ??= createRegion();
  const line = document.createElement("p");
  line.textContent = text;
  region.append(line);
  setTimeout(() => line.remove(), SAID_MS);
}
