export function buildSettings(): Record<string, string>;
