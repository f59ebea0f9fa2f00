// Returns the names of components, for the registries, the tab bar and the log. Release builds shorten the names of
// functions, so every component whose name matters needs a `displayName`.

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

/** Returns a screen's "<module>/<screen>", without the names of its wrappers. */
export function getComponentModuleName(component: unknown): string | undefined {
  const name = getComponentName(component);
  return name?.match(/([\w-]+\/[\w-]+)\/Connect/)?.[1] ?? name;
}
