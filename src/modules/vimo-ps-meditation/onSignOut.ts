import { markHandled } from "@/platform/markHandled";
import { reset } from "@/platform/media/audioPlayer";

/** Stops the meditation, which the next customer mustn't hear. While the app is only locked, it keeps playing. */
export function stopSounds(): void {
  markHandled(reset());
}
