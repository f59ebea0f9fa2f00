import { record } from "../simulator";

export const protectSnapshots = (): void => record("snapshots", "protectSnapshots");
