// The photos of unsent claims. The system never cleans up their folder, so the app must delete them together with the
// claim.
import { folders, removeFolder } from "@/platform/storage/files";

const getClaimsFolder = (): string => `${folders().documents}/claims`;

export const photoFolder = (claimId: string): string => `${getClaimsFolder()}/${claimId}`;

/** Returns before the photos are deleted. */
export const removePhotos = (claimId: string): void => void removeFolder(photoFolder(claimId));

export const removeAllPhotos = (): Promise<void> => removeFolder(getClaimsFolder());
