type Events = GlobalEventHandlersEventMap;
type Handlers = { [Name in keyof Events]?: (event: Events[Name]) => void };

/** Listens to events of the browser until the function that it gives is called. */
export function listenTo(target: EventTarget, handlers: Handlers, options?: AddEventListenerOptions): () => void {
  const entries = Object.entries(handlers) as [string, EventListener][];
  for (const [name, handler] of entries) target.addEventListener(name, handler, options);
  return () => {
    for (const [name, handler] of entries) target.removeEventListener(name, handler, options);
  };
}
