// Called at the sign-out: deletes the copies of remote pictures and animations.
export { clearCachedImages } from "./inner/getCacheImage";
