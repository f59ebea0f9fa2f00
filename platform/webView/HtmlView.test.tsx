import { fireEvent, render, screen } from "@testing-library/react";
import { HtmlView } from "./HtmlView";

test("a removed text isn't measured any more", () => {
  const observer = { observe: jest.fn(), unobserve: jest.fn(), disconnect: jest.fn() };
  window.ResizeObserver = jest.fn(() => observer);
  const { unmount } = render(<HtmlView html="<p>Hello</p>" width={300} />);
  fireEvent.load(screen.getByTitle("Text"));
  expect(observer.observe).toHaveBeenCalledTimes(1);
  unmount();
  expect(observer.disconnect).toHaveBeenCalledTimes(1);
});
