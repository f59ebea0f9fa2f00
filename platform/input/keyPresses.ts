// Browsers press their own controls with these keys. Those that are drawn get a click for it.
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
  // The page would scroll.
  event.preventDefault();
  if (!repeat) target.click();
});
