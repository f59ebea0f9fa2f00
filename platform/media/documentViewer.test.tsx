import { fireEvent, render, screen } from "@testing-library/react";
import { act } from "react";
import { PanelHost } from "../host/PanelHost";
import { writeText } from "../storage/files";
import { openDocument } from "./documentViewer";

test("a document is shown until it's closed, and a missing one rejects", async () => {
  render(<PanelHost />);
  const onClose = jest.fn();
  await expect(openDocument("/cache/none.pdf", { onClose })).rejects.toThrow("no file");

  await writeText("/cache/policy.pdf", "%PDF");
  await act(() => openDocument("/cache/policy.pdf", { title: "Policy", onClose }));
  expect(screen.getByRole("dialog", { name: "Policy" })).toBeTruthy();
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a second document covers the first one, and takes the focus", async () => {
  render(<PanelHost />);
  for (const title of ["Policy", "Receipt"]) {
    await writeText(`/cache/${title}.pdf`, "%PDF");
    await act(() => openDocument(`/cache/${title}.pdf`, { title }));
  }
  expect(document.activeElement).toBe(screen.getByRole("dialog", { name: "Receipt" }));
});
