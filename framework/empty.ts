// One empty record and one empty list for everybody, so that selectors give the same object while nothing changed.

export const emptyRecord: Readonly<Record<string, never>> = Object.freeze({});
export const emptyList: readonly never[] = Object.freeze([]);
