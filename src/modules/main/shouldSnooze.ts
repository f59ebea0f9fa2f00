/** Whether what was put off at the given time has to wait still. Without a readable time nothing was put off. */
export const shouldSnooze = (time: string, seconds: number): boolean => Date.parse(time) + seconds * 1000 > Date.now();
