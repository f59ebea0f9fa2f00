// Lets Enter and the space bar press the app's links, checkboxes, switches and tabs, as they press browsers' own
// controls.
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
