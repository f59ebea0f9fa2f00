// Creates UUIDs from secure random bytes.
import { v1, v4 } from "uuid";
import { randomBytes } from "./random";

export const uuid = (): string => v4({ random: randomBytes(16) });

/** Returns a UUID that contains the time. */
export const uuidV1 = (): string => v1({ random: randomBytes(16) });
