import { recordCall } from "../simulator";

export const protectSnapshots = (): void => recordCall("snapshots", "protectSnapshots");
