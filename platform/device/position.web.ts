import { markHandled } from "../markHandled";
import { answers, record } from "../simulator";
import { ask } from "./permissions";
import type { Position } from "./position";

declare module "../simulator" {
  interface SimulatedAnswers {
    position: Position;
  }
}

async function read(): Promise<Position> {
  record("position", "position");
  if ((await ask("location")) !== "granted") throw new Error("Not authorized to use location services");
  return answers("position", { latitude: 22.2819, longitude: 114.1589 });
}

export const position = (): Promise<Position> => markHandled(read());
