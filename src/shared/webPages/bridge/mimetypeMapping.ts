/** MIME types by file extension, in lower case. Sent to the back end with each document. */
export const mimetypeMapping: ReadonlyMap<string, string> = new Map([
  ["jpeg", "image/jpeg"],
  ["jpg", "image/jpg"],
  ["png", "image/png"],
  ["pdf", "application/pdf"],
]);
