// What phone and browser have in common about chosen pictures.
/** Why there is no picture when the customer doesn't let the app use the camera. */
export const CAMERA_REFUSED = "Camera permission not granted";
/** Why there is none when the phone has no room for the copy. */
export const PHONE_FULL = "No space left on device";

interface Size {
  width: number;
  height: number;
}

/** The picture's size once it fits. It never grows. */
export function fitted({ width, height }: Size, box: { maxWidth: number; maxHeight: number }): Size {
  const scale = Math.min(1, box.maxWidth / width, box.maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/** The customer's name for it, with the extension of what the copy really is. */
export const pictureName = (name: string | null | undefined, extension: string): string =>
  `${name?.replace(/\.[^.]*$/, "") || "photo"}.${extension}`;
