import type { Dispatch } from "@/framework/state";
import { updateSystemConnectionType, updateSystemIsConnected } from "@/framework/system/systemActions";
import { network } from "@/platform/http/network";

/** Reads the network's state anew. The start and a sign-out forget it, and the phone only tells of changes. */
export async function onUpdateSystemIsConnected(dispatch: Dispatch): Promise<void> {
  try {
    const { isConnected, type } = await network();
    dispatch(updateSystemIsConnected(isConnected));
    dispatch(updateSystemConnectionType(type));
  } catch {
    // The next change of the network tells.
  }
}
