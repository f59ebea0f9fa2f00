// Where the phone is.
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { markHandled } from "../markHandled";

export interface Position {
  latitude: number;
  longitude: number;
}

async function read(): Promise<Position> {
  const { granted } = await getForegroundPermissionsAsync();
  // Whoever has refused for good sees no question. Android's package takes those for such who have allowed it only once.
  if (!granted) await requestForegroundPermissionsAsync();
  // After a refusal this fails, with the system's own message.
  const { coords } = await getCurrentPositionAsync();
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/** One reading; asks for the permission first when that is still open. Rejects with the system's message. */
export const position = (): Promise<Position> => markHandled(read());
