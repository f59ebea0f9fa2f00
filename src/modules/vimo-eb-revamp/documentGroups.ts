import type { DocumentCategory, PolicyDocument } from "@/src/shared/policies/groupCards/types";

interface DocumentGroup extends DocumentCategory {
  documents: readonly PolicyDocument[];
}

/** Those without a place keep theirs. */
const inOrder = ({ sortOrder: a }: PolicyDocument, { sortOrder: b }: PolicyDocument): number =>
  a === undefined || b === undefined ? 0 : a - b;

/**
 * The documents by category, without empty ones. `most` is the number that show of each: the first that the service
 * named, whatever their order.
 */
export const groupDocuments = (
  documents: readonly PolicyDocument[],
  categories: readonly DocumentCategory[],
  most = 0,
): DocumentGroup[] =>
  categories
    .map((category) => {
      const own = documents.filter(({ documentType }) => documentType === String(category.category));
      return { ...category, documents: (most < 1 ? own : own.slice(0, most)).sort(inOrder) };
    })
    .filter((group) => group.documents.length > 0);
