// Rules for chosen pictures that phones and the browser share.
/** The error message if the customer doesn't allow the app to use the camera. */
export const CAMERA_REFUSED = "Camera permission not granted";
/** The error message if the phone has no space for the copy. */
export const PHONE_FULL = "No space left on device";

interface Size {
  width: number;
  height: number;
}

/** Returns the size at which the picture fits into the box. Never enlarges it. */
export function scaleToFit({ width, height }: Size, box: { maxWidth: number; maxHeight: number }): Size {
  const scale = Math.min(1, box.maxWidth / width, box.maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/** Returns the picture's old name with a new extension, since the copy may have another format. */
export const pictureName = (name: string | null | undefined, extension: string): string =>
  `${name?.replace(/\.[^.]*$/, "") || "photo"}.${extension}`;
