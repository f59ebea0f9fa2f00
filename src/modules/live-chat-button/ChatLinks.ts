// Decides where the chat page's links open: in the chat, on a web page screen that covers it, or not at all.
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { checkIfGoingToDiffUrl } from "@/src/shared/webPages/bridge/pageIds";

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

const isNonChatbotUrl = (protocol: string, hostname: string): boolean =>
  protocol.startsWith("http") && !/^(vimo-chatbot|localhost)/.test(hostname);

export class ChatLinks {
  /** The address of the chat page itself, which is the first one that it loads. */
  private loadedOnce = "";

  /** Returns true for frames inside the chat. Checks the host, too: any page could add `source=chatbotFrame`. */
  private isFrame({ hostname, href, searchParams }: URL): boolean {
    if (searchParams.get("source") !== "chatbotFrame") return false;
    return hostname === parse(this.loadedOnce)?.hostname || isTrustedAddress(href);
  }

  route(address: string): "page" | "webView" | "nowhere" {
    const url = parse(address);
    if (!url) return "nowhere";
    const { protocol, hostname, searchParams } = url;
    if (this.isFrame(url) || address === "about:blank") return "page";
    if (searchParams.get("srcvimobot") === "1" || isNonChatbotUrl(protocol, hostname)) return "webView";
    this.loadedOnce ||= address;
    return checkIfGoingToDiffUrl(address, this.loadedOnce) ? "nowhere" : "page";
  }
}
