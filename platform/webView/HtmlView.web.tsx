// Browser: a frame that may not run scripts. The app's page measures it and handles its links from outside.
import { type SyntheticEvent, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { HtmlViewProps } from "./HtmlView";
import { htmlDocument, isScriptLink, systemTextZoom } from "./htmlDocument";

const frameStyle = { border: 0, display: "block", width: "100%", height: "100%" } as const;

/** Changes only the size of the text, as phones do. Pictures and widths stay the same. */
function zoomText(page: Document, percent: number): void {
  const elements = [...page.querySelectorAll<HTMLElement>("body, body *")];
  const sizes = elements.map((element) => Number.parseFloat(getComputedStyle(element).fontSize));
  for (const [index, element] of elements.entries())
    element.style.fontSize = `${(sizes[index] ?? 0) * (percent / 100)}px`;
}

export function HtmlView({ html, width, textZoom = systemTextZoom(), fill = false, onLink }: HtmlViewProps) {
  const [height, setHeight] = useState(1);
  const observer = useRef<ResizeObserver | undefined>(undefined);
  const latestOnLink = useRef(onLink);
  latestOnLink.current = onLink;
  // Otherwise the observer of a removed page would raise an error at every frame.
  useEffect(() => () => observer.current?.disconnect(), []);

  const follow = (event: MouseEvent) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>("a[href]");
    if (!link) return;
    event.preventDefault();
    const place = link.getAttribute("href") ?? "";
    if (place.startsWith("#")) return link.ownerDocument.getElementById(place.slice(1))?.scrollIntoView();
    if (isScriptLink(link.href)) return;
    const stays = latestOnLink.current?.({ url: link.href, innerHtml: link.innerHTML });
    if (stays) link.ownerDocument.location.assign(link.href);
  };

  const loaded = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    observer.current?.disconnect();
    const page = currentTarget.contentDocument;
    if (!page) return;
    page.addEventListener("click", follow, true);
    if (textZoom !== 100) zoomText(page, textZoom);
    // In unit tests, nothing has a size.
    if (fill || !window.ResizeObserver) return;
    const root = page.documentElement;
    root.style.overflow = "hidden";
    observer.current = new ResizeObserver(() => setHeight(Math.ceil(root.getBoundingClientRect().height)));
    observer.current.observe(root);
  };

  return (
    <View style={fill ? { flex: 1, width } : { height, width }} pointerEvents={fill || onLink ? "auto" : "none"}>
      <iframe title="Text" sandbox="allow-same-origin" srcDoc={htmlDocument(html)} onLoad={loaded} style={frameStyle} />
    </View>
  );
}
