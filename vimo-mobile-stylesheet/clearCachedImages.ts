// For signing out: the copies of remote pictures and animations go with the customer.
export { clearCachedImages } from "./inner/getCacheImage";
