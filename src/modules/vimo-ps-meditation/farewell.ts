import { reset } from "@/platform/audioPlayer";
import { quiet } from "@/platform/quiet";

/** Nobody hears what another customer has chosen. Behind the lock it may still play. */
export function endSounds(): void {
  quiet(reset());
}
