// When the customer last did something, on whatever screen.

let lastAccess = Date.now();

export function renewLastAccess(): void {
  lastAccess = Date.now();
}

/** In ms. */
export const idleTime = (): number => Date.now() - lastAccess;
