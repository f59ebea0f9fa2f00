// Returns the phone's position.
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
  // Requests the permission even if the package reports that the customer has refused it for good. Android: the package
  // also reports this when a one-time permission has ended. After a real refusal, the system shows no question.
  if (!granted) await requestForegroundPermissionsAsync();
  // Rejects with the system's message if the customer has refused.
  const { coords } = await getCurrentPositionAsync();
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/** Reads the position once, after requesting the permission if necessary. Rejects with the system's message. */
export const getPosition = (): Promise<Position> => markHandled(read());
