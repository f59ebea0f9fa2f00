import { reset } from "@/platform/audioPlayer";
import { markHandled } from "@/platform/markHandled";

/** Nobody hears what another customer has chosen. Behind the lock it may still play. */
export function stopSounds(): void {
  markHandled(reset());
}
