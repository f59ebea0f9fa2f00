// A file that goes with the app. What the secure store keeps may outlive it: without the file, that is of an
// earlier installation.
import { exists, folders, writeText } from "@/platform/storage/files";

/** Whether the app has run on this phone before. From now on it has. */
export async function checkSysInt(): Promise<boolean> {
  const marker = `${folders().documents}/sys.init`;
  if (await exists(marker)) return true;
  await writeText(marker, "data");
  return false;
}
