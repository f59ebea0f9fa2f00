import type { Dispatch } from "@/framework/state";
import { updateSystemIsConnected } from "@/framework/system/systemActions";
import { network } from "@/platform/network";

/** Reads the network's state anew. */
export async function onUpdateSystemIsConnected(dispatch: Dispatch): Promise<void> {
  try {
    const { isConnected } = await network();
    dispatch(updateSystemIsConnected(isConnected));
  } catch {
    // The next change of the network tells.
  }
}
