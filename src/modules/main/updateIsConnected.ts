import type { Dispatch } from "@/framework/state";
import { updateSystemConnectionType, updateSystemIsConnected } from "@/framework/system/systemActions";
import { network } from "@/platform/http/network";

/** Reads the network's state and stores it. A start and a sign-out reset it, and the phone only reports changes. */
export async function onUpdateSystemIsConnected(dispatch: Dispatch): Promise<void> {
  try {
    const { isConnected, type } = await network();
    dispatch(updateSystemIsConnected(isConnected));
    dispatch(updateSystemConnectionType(type));
  } catch {
    // The next change of the network corrects the state.
  }
}
