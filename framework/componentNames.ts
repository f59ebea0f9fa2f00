// Names of components. Screens and registries know each other by them, and builds are minified, so every
// component whose name matters sets its `displayName`.

interface Named {
  displayName?: string;
  name?: string;
}

export function getComponentName(component: unknown): string | undefined {
  if (typeof component === "string") return component;
  if (typeof component === "function") return (component as Named).displayName || component.name;
  if (typeof component === "object" && component !== null) return (component as Named).displayName;
  return undefined;
}

/** "<module>/<screen>" of a screen, however many wrappers its name tells of. */
export function getComponentModuleName(component: unknown): string | undefined {
  const name = getComponentName(component);
  return name?.match(/([\w-]+\/[\w-]+)\/Connect/)?.[1] ?? name;
}
