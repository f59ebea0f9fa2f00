import type { PolicyDocument } from "@/src/shared/policies/groupCards/types";
import { groupDocuments } from "./documentGroups";

const document = (documentId: string, documentType: string, sortOrder?: number): PolicyDocument => ({
  documentId,
  documentType,
  description: documentId,
  sortOrder,
});
const documents = [document("A", "1", 3), document("X", "2"), document("B", "1", 1), document("C", "1", 2)];

test.each<[limit: number | undefined, ids: string[]]>([
  [2, ["BA", "X"]],
  [0, ["BCA", "X"]],
  [undefined, ["BCA", "X"]],
])("with a limit of %s, each category keeps its first documents and sorts them", (limit, ids) => {
  const categories = [{ category: "1" }, { category: "empty" }, { category: "2" }];
  const groups = groupDocuments(documents, categories, limit);
  expect(groups.map((group) => group.documents.map(({ documentId }) => documentId).join(""))).toEqual(ids);
});
