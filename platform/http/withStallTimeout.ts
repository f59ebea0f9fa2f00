/** In seconds. */
const MAX_SILENCE = 15;

/** For transfers, which may take long as long as something comes: `work` tells when. Rejects after 15 s without. */
export async function withStallTimeout<T>(work: (onData: () => void) => Promise<T>): Promise<T> {
  let silence = 0;
  let timer: ReturnType<typeof setInterval> | undefined;
  const tooLong = new Promise<never>((_, reject) => {
    // By ticks, since a phone that sleeps hears nothing.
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
