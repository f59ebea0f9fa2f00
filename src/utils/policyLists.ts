/** A line's policies by the feature that lists them. */
export type PolicyListMap = Readonly<Record<string, readonly object[]>>;
