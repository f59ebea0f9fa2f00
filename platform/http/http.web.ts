import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall } from "../simulator";
import { plainPath } from "../storage/paths";
import { disk } from "../storage/virtualDisk";
import type { Reply, RequestOptions, UploadOptions, UploadReply } from "./http";
import { headersOf, perform, withPlainErrors } from "./httpReply";
import { isOffline } from "./network.web";

declare module "../simulator" {
  interface SimulatedAnswers {
    /** For tests: replaces `fetch`, so that the sandbox needs no port. */
    http: { fetch: typeof fetch };
  }
}

/**
 * Sends a request with the browser's `fetch`, or with the one from a test. Without a network, it fails as on phones.
 */
export const send: typeof fetch = async (input, init) => {
  if (isOffline()) throw new Error("Network request failed");
  const url = new URL(input instanceof Request ? input.url : input, window.location.href);
  const played = getSimulatedAnswers("http", { fetch: (...args) => window.fetch(...args) });
  return played.fetch(input instanceof Request ? input : url.href, init);
};

export function request(url: string, options: RequestOptions = {}): Promise<Reply> {
  return perform(
    async (input, init) => {
      recordCall("http", "request", options.method ?? "GET", url);
      return send(input, init);
    },
    url,
    options,
  );
}

async function formOf(parts: UploadOptions["parts"]): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ("text" in part) {
      form.append(part.name, part.text);
      continue;
    }
    const file = await disk.read(plainPath(part.path));
    if (!file) throw new Error(`There is no file ${part.path}`);
    form.append(part.name, new Blob([file], { type: part.type }), part.fileName);
  }
  return form;
}

async function sendForm(url: string, { headers, parts, signal }: UploadOptions): Promise<UploadReply> {
  recordCall("http", "upload", url);
  const reply = await send(url, { method: "POST", headers, signal, body: await formOf(parts) });
  // An unread body would keep the connection busy.
  const text = markHandled(reply.text());
  return { status: reply.status, headers: headersOf(reply), text: () => text };
}

export const upload = (url: string, options: UploadOptions): Promise<UploadReply> =>
  withPlainErrors(sendForm(url, options));
