export function buildSettings(environment?: Record<string, string | undefined>): Record<string, string>;
