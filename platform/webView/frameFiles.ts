// A frame tells nobody that a link has brought a file. The sandbox does, by a cookie with the time and the address.
const COOKIE = /(?:^|; )frame-file=([^;]+)/;

const read = () => decodeURIComponent(COOKIE.exec(document.cookie)?.[1] ?? "");

/** Returns what ends the wait. */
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
