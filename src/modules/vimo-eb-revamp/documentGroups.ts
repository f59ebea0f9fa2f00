import type { DocumentCategory, PolicyDocument } from "@/src/shared/policies/groupCards/types";

interface DocumentGroup extends DocumentCategory {
  documents: readonly PolicyDocument[];
}

/** Treats a document without a `sortOrder` as equal to every other one. */
const bySortOrder = ({ sortOrder: a }: PolicyDocument, { sortOrder: b }: PolicyDocument): number =>
  a === undefined || b === undefined ? 0 : a - b;

/**
 * Returns the documents by category, without empty categories. Each category contains the first `limit` documents of
 * the service's response, sorted by `sortOrder`. There is no limit if `limit` is missing or 0.
 */
export const groupDocuments = (
  documents: readonly PolicyDocument[],
  categories: readonly DocumentCategory[],
  limit = 0,
): DocumentGroup[] =>
  categories
    .map((category) => {
      const own = documents.filter(({ documentType }) => documentType === String(category.category));
      return { ...category, documents: (limit < 1 ? own : own.slice(0, limit)).sort(bySortOrder) };
    })
    .filter((group) => group.documents.length > 0);
