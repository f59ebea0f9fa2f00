// A frame has no event for a link that returns a file. So the sandbox sets a cookie with the time and the file's
// address.
const COOKIE = /(?:^|; )frame-file=([^;]+)/;

const read = () => decodeURIComponent(COOKIE.exec(document.cookie)?.[1] ?? "");

/** Calls `handler` when a file arrives. Returns the function that ends this. */
export function onFile(handler: (url: string) => void): () => void {
  const earlier = read();
  const timer = setInterval(() => {
    const file = read();
    if (file && file !== earlier) handler(file.slice(file.indexOf(" ") + 1));
  }, 200);
  return () => clearInterval(timer);
}

export function saveFile(url: string): void {
  const link = document.createElement("a");
  Object.assign(link, { href: url, download: "" });
  link.click();
}
