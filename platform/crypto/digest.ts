import { CryptoDigestAlgorithm, digestStringAsync } from "expo-crypto";

/** Resolves with the SHA-256 digest as hexadecimal text. Phones calculate it outside the JavaScript thread. */
export const digest = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
