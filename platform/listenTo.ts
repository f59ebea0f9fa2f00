type Events = GlobalEventHandlersEventMap;
type Handlers = { [Name in keyof Events]?: (event: Events[Name]) => void };

/** Adds listeners to browser events. Returns the function that removes them. */
export function listenTo(target: EventTarget, handlers: Handlers, options?: AddEventListenerOptions): () => void {
  const entries = Object.entries(handlers) as [string, EventListener][];
  for (const [name, handler] of entries) target.addEventListener(name, handler, options);
  return () => {
    for (const [name, handler] of entries) target.removeEventListener(name, handler, options);
  };
}
