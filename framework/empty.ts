// Shared empty values. With them, selectors return the same object while nothing changes.

export const emptyRecord: Readonly<Record<string, never>> = Object.freeze({});
export const emptyList: readonly never[] = Object.freeze([]);
