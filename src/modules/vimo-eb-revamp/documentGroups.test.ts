import type { PolicyDocument } from "@/src/shared/policies/groupCards/types";
import { groupDocuments } from "./documentGroups";

const document = (documentId: string, documentType: string, sortOrder?: number): PolicyDocument => ({
  documentId,
  documentType,
  description: documentId,
  sortOrder,
});
const documents = [document("A", "1", 3), document("X", "2"), document("B", "1", 1), document("C", "1", 2)];

test.each<[most: number | undefined, ids: string[]]>([
  [2, ["BA", "X"]],
  [0, ["BCA", "X"]],
  [undefined, ["BCA", "X"]],
])("with at most %s, those that came first show in their own order", (most, ids) => {
  const categories = [{ category: "1" }, { category: "empty" }, { category: "2" }];
  const groups = groupDocuments(documents, categories, most);
  expect(groups.map((group) => group.documents.map(({ documentId }) => documentId).join(""))).toEqual(ids);
});
