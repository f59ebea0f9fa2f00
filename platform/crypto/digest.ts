import { CryptoDigestAlgorithm, digestStringAsync } from "expo-crypto";

/** The text's SHA-256 digest, as hexadecimal text. The phone makes it beside the app's own thread. */
export const digest = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
