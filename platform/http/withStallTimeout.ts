/** In seconds. */
const MAX_SILENCE = 15;

/** Runs a long transfer. `work` must call `onData` for each piece of data. Rejects if there is none for 15 seconds. */
export async function withStallTimeout<T>(work: (onData: () => void) => Promise<T>): Promise<T> {
  let silence = 0;
  let timer: ReturnType<typeof setInterval> | undefined;
  const tooLong = new Promise<never>((_, reject) => {
    // Counts ticks instead of using the clock, because a sleeping phone receives nothing.
    timer = setInterval(() => {
      silence += 1;
      if (silence >= MAX_SILENCE) reject(new Error("The server sends nothing"));
    }, 1000);
  });
  const onData = () => {
    silence = 0;
  };
  try {
    return await Promise.race([work(onData), tooLong]);
  } finally {
    clearInterval(timer);
  }
}
