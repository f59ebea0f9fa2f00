// The photos of claims that haven't been sent. They lie where the system doesn't tidy up, and go with their claim.
import { folders, removeFolder } from "@/platform/storage/files";

const claims = (): string => `${folders().documents}/claims`;

export const photoFolder = (claimId: string): string => `${claims()}/${claimId}`;

/** Nobody waits for it. */
export const removePhotos = (claimId: string): void => void removeFolder(photoFolder(claimId));

export const removeAllPhotos = (): Promise<void> => removeFolder(claims());
