// Random bytes from the system's generator.
export { getRandomBytes as randomBytes } from "expo-crypto";
