import { FramedPage, type WebViewFrame } from "./framedPage";

test("scripts only run in pages with a bridge to the app, not in the browser's own pages", () => {
  const frame = document.createElement("iframe") as WebViewFrame;
  Object.defineProperty(frame, "contentDocument", { value: document });
  const page = new FramedPage(() => undefined);
  page.props = { source: { uri: "/pages/links" } };
  page.attach(frame);
  page.open(page.props.source);

  expect(() => page.run("document.title = 'changed'")).toThrow("There is no page");
  expect(document.title).toBe("");
  Object.assign(window, { ReactNativeWebView: {} });
  page.run("document.title = 'changed'");
  expect(document.title).toBe("changed");
});
