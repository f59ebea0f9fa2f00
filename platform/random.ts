// Random bytes from the system's generator, and identifiers made of them.
import { getRandomBytes } from "expo-crypto";
import { v1, v4 } from "uuid";

export const randomBytes = (count: number): Uint8Array => getRandomBytes(count);

export const uuid = (): string => v4({ random: randomBytes(16) });

/** Time-based. */
export const uuidV1 = (): string => v1({ random: randomBytes(16) });
