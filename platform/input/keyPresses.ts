// Sends clicks for keys that press browsers' own controls, so that the app's controls react to them, too.
const keys = new Map([
  ["link", "Enter"],
  ["checkbox", " "],
  ["radio", " "],
  ["switch", " "],
  ["tab", " "],
]);

document.addEventListener("keydown", (event) => {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || target.matches("a, button, input")) return;
  if (keys.get(target.getAttribute("role") ?? "") !== key) return;
  // Otherwise, the page would scroll.
  event.preventDefault();
  if (!repeat) target.click();
});
