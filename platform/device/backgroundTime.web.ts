/** Browsers let pages go on. */
export const withBackgroundTime = <T>(work: () => Promise<T>): Promise<T> => work();
