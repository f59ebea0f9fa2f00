// Identifiers made of random bytes.
import { v1, v4 } from "uuid";
import { randomBytes } from "./random";

export const uuid = (): string => v4({ random: randomBytes(16) });

/** Time-based. */
export const uuidV1 = (): string => v1({ random: randomBytes(16) });
