// The phone's own ways to a server.
import { writeFile } from "./disk";
import { emit } from "./events";

/** Where the addresses of the build settings lead. */
export const HOST = "https://servers.example";

export type Server = (url: string, init: RequestInit) => Response | Promise<Response>;

const noServer: Server = () => {
  throw new Error("The Internet connection appears to be offline.");
};
let server = noServer;

/** Who answers the app's requests and downloads until the test ends. Nobody, unless a test says so. */
export function connect(to: Server = noServer): void {
  server = to;
}

async function ask(url: string, init: RequestInit): Promise<Response> {
  // Phones know no page that a path alone could belong to.
  if (!/^https?:/.test(url)) throw new Error(`unsupported URL ${url}`);
  return server(url, init);
}

// ---- fetch ----

const { SharedObject } = globalThis.expo;

class NativeResponse extends SharedObject {
  reply = new Response();
  /** Ends the wait for the text. */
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
    this.response.reply = await ask(url, { ...init, body });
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
    // The phone makes one text of a form's parts. Here they arrive as they are.
    const reply = await ask(url, { method, headers, body: formData ? JSON.stringify(formData) : string });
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
      ? ({ method, url, headers, data }: IosRequest, tellId: (id: number) => void) => {
          requests += 1;
          tellId(requests);
          exchange(requests, method, url, headers, data);
        }
      : (method: string, url: string, id: number, headers: [string, string][], data: Sent) => {
          exchange(id, method, url, headers, data);
        },
  abortRequest: () => undefined,
};

// ---- downloads ----

export async function download(url: string, address: string, _id: string, { headers }: { headers?: HeadersInit }) {
  const reply = await ask(url, { headers });
  writeFile(address, await reply.text());
  return { status: reply.status, headers: Object.fromEntries(reply.headers) };
}
