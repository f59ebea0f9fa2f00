// Creates a file that is deleted when the customer removes the app. The secure store may survive that. If the file is
// missing, the store's content is from an earlier installation.
import { exists, folders, writeText } from "@/platform/storage/files";

/** Resolves with true if the app has run in this installation before. Stores that it has run now. */
export async function checkSysInt(): Promise<boolean> {
  const marker = `${folders().documents}/sys.init`;
  if (await exists(marker)) return true;
  await writeText(marker, "data");
  return false;
}
