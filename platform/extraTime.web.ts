/** Browsers let pages go on. */
export const withExtraTime = <T>(work: () => Promise<T>): Promise<T> => work();
