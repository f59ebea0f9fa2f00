import type { ReadReply } from "@/src/shared/policies/lineDocuments";

/**
 * Returns a parameter of the header, without its quotation marks. Returns undefined if it's missing, or if the header
 * doesn't name an attachment.
 */
function parameter(header: string, name: string): string | undefined {
  if (!header.includes("attachment")) return undefined;
  const value = new RegExp(`(?:^|;)\\s*${name}[^;=\\n]*=\\s*("[^"]*"|'[^']*'|[^;\\n]*)`).exec(header)?.[1];
  return value?.replace(/["']/g, "").trim() || undefined;
}

const parseFileName = (header: string): string | undefined => parameter(header, "filename");
const parseMimeType = (header: string): string | undefined => parameter(header, "MIMEType");

/**
 * The response's body is the document. Its name, without an extension, and its type are in the "content-disposition"
 * header.
 */
export const readAttachment: ReadReply = ({ headers }) => {
  const header = headers["content-disposition"] ?? "";
  return { name: parseFileName(header), type: parseMimeType(header) ?? headers["content-type"] };
};
