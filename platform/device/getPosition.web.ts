import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall } from "../simulator";
import type { Position } from "./getPosition";
import { requestPermission } from "./permissions";

declare module "../simulator" {
  interface SimulatedAnswers {
    position: Position;
  }
}

async function read(): Promise<Position> {
  recordCall("position", "getPosition");
  if ((await requestPermission("location")) !== "granted") throw new Error("Not authorized to use location services");
  return getSimulatedAnswers("position", { latitude: 22.2819, longitude: 114.1589 });
}

export const getPosition = (): Promise<Position> => markHandled(read());
