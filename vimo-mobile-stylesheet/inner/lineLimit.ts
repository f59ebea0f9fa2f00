import { fontScale } from "@/platform/os";

/** Larger letters need more lines for the same words. Only for texts whose place can grow. */
export const lineLimit = (lines: number): number => Math.ceil(lines * fontScale());
