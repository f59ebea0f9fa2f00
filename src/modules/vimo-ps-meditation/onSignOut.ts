import { markHandled } from "@/platform/markHandled";
import { reset } from "@/platform/media/audioPlayer";

/** Nobody hears what another customer has chosen. Behind the lock it may still play. */
export function stopSounds(): void {
  markHandled(reset());
}
