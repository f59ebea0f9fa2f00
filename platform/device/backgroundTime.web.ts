/** Browsers don't stop pages in the background. */
export const withBackgroundTime = <T>(work: () => Promise<T>): Promise<T> => work();
