/** By a file name's extension, in small letters. The type goes to the back end with each document. */
export const mimetypeMapping: ReadonlyMap<string, string> = new Map([
  ["jpeg", "image/jpeg"],
  ["jpg", "image/jpg"],
  ["png", "image/png"],
  ["pdf", "application/pdf"],
]);
