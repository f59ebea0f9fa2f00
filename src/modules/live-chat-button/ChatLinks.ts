// Keeps the chat in its place: what it leads to opens above it.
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
  /** The chat's own address: the first that it was asked for. It may load again. */
  private loadedOnce = "";

  /** The chat brings frames. Anybody could say that his page is one. */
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
