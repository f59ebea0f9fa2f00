// The simulated phone's requests: `fetch`, `XMLHttpRequest` and downloads.
import { writeFile } from "./disk";
import { emit } from "./events";

/** The host of the addresses in the build settings. */
export const HOST = "https://servers.example";

export type Server = (url: string, init: RequestInit) => Response | Promise<Response>;

const noServer: Server = () => {
  throw new Error("The Internet connection appears to be offline.");
};
let server = noServer;

/**
 * Sets the function that responds to the app's requests and downloads until the test ends. Without one, the phone is
 * offline.
 */
export function connect(to: Server = noServer): void {
  server = to;
}

async function callServer(url: string, init: RequestInit): Promise<Response> {
  // On phones, there's no page whose host could complete a path.
  if (!/^https?:/.test(url)) throw new Error(`unsupported URL ${url}`);
  return server(url, init);
}

// ---- fetch ----

const { SharedObject } = globalThis.expo;

class NativeResponse extends SharedObject {
  reply = new Response();
  /** Makes the running call of `text` reject. */
  fail = (_reason: Error): void => undefined;
  get status() {
    return this.reply.status;
  }
  get url() {
    return this.reply.url;
  }
  get _rawHeaders() {
    return [...this.reply.headers];
  }
  text() {
    return new Promise<string>((resolve, reject) => {
      this.fail = reject;
      this.reply.text().then(resolve, reject);
    });
  }
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, init: RequestInit, body: BodyInit | null): Promise<void> {
    this.response.reply = await callServer(url, { ...init, body });
  }
  cancel() {
    this.response.fail(new Error("Fetch request has been canceled"));
  }
}

export const fetchModule = { NativeRequest, NativeResponse };

// ---- XMLHttpRequest, as vendors' packages use it ----

interface Sent {
  string?: string;
  formData?: object[];
}

async function exchange(id: number, method: string, url: string, headers: HeadersInit, { string, formData }: Sent) {
  try {
    // Phones join the parts of a form into one text. Here the server gets them as JSON.
    const reply = await callServer(url, { method, headers, body: formData ? JSON.stringify(formData) : string });
    emit("didReceiveNetworkResponse", [id, reply.status, Object.fromEntries(reply.headers), url]);
    emit("didReceiveNetworkData", [id, await reply.text()]);
    emit("didCompleteNetworkResponse", [id, "", false]);
  } catch (error) {
    emit("didCompleteNetworkResponse", [id, String(error), false]);
  }
}

let requests = 0;

interface IosRequest {
  method: string;
  url: string;
  headers: HeadersInit;
  data: Sent;
}

export const networking = {
  sendRequest:
    process.env.EXPO_OS === "ios"
      ? ({ method, url, headers, data }: IosRequest, reportId: (id: number) => void) => {
          requests += 1;
          reportId(requests);
          exchange(requests, method, url, headers, data);
        }
      : (method: string, url: string, id: number, headers: [string, string][], data: Sent) => {
          exchange(id, method, url, headers, data);
        },
  abortRequest: () => undefined,
};

// ---- downloads ----

export async function download(url: string, address: string, _id: string, { headers }: { headers?: HeadersInit }) {
  const reply = await callServer(url, { headers });
  writeFile(address, await reply.text());
  return { status: reply.status, headers: Object.fromEntries(reply.headers) };
}
