// Readable storage for what isn't secret. Everything here may reject.
import AsyncStorage from "@react-native-async-storage/async-storage";
import { quiet } from "./quiet";

export const get = (key: string): Promise<string | null> => quiet(AsyncStorage.getItem(key));
export const set = (key: string, text: string): Promise<void> => quiet(AsyncStorage.setItem(key, text));
export const remove = (key: string): Promise<void> => quiet(AsyncStorage.removeItem(key));
