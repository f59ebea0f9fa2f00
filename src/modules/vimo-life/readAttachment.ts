import type { ReadReply } from "@/src/shared/policies/lineDocuments";

/** The value of a header's parameter, with or without quotation marks. */
function parameter(header: string, name: string): string | undefined {
  if (!header.includes("attachment")) return undefined;
  const value = new RegExp(`(?:^|;)\\s*${name}[^;=\\n]*=\\s*("[^"]*"|'[^']*'|[^;\\n]*)`).exec(header)?.[1];
  return value?.replace(/["']/g, "").trim() || undefined;
}

const parseFileName = (header: string): string | undefined => parameter(header, "filename");
const parseMimeType = (header: string): string | undefined => parameter(header, "MIMEType");

/** The body is the document. Its name and type stand in the header, the name without an extension. */
export const readAttachment: ReadReply = ({ headers }) => {
  const header = headers["content-disposition"] ?? "";
  return { name: parseFileName(header), type: parseMimeType(header) ?? headers["content-type"] };
};
