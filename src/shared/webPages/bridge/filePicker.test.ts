import type { Picked } from "@/platform/media/pickers";
import { calls, simulate } from "@/platform/simulator";
import { writeText } from "@/platform/storage/files";
import { selectFile } from "./filePicker";

const picture = { uri: "/cache/1.jpg", fileName: "IMG 1.jpg", size: 300 };
const file = { uri: "/cache/1.jpg", fileName: "IMG 1.jpg" };
const tooLarge = { file: { ...file, error: "INVALID_FILE_SIZE" } };

test.each<[choice: string | null, picked: Picked, limit: number | undefined, result: object]>([
  ["camera", { assets: [picture] }, undefined, { file }],
  // 300 bytes are 400 characters of Base64.
  ["imageLibrary", { assets: [picture] }, 400, { file }],
  ["imageLibrary", { assets: [picture] }, 399, tooLarge],
  ["imageLibrary", { assets: [picture] }, 0, { file }],
  ["imageLibrary", { didCancel: true }, 0, { error: "User cancelled image picker" }],
  [null, { assets: [picture] }, 0, { error: "No action selected" }],
])("%s, %j, at most %s: %j", async (choose, picked, limit, result) => {
  simulate({ dialogs: { choose }, pickers: { picture: picked } });
  expect(await selectFile(limit)).toEqual(result);
});

test.each([
  ["takes one without the camera", "camera", /can't use the camera/],
  ["chooses one that can't be read", "imageLibrary", /can't be read/],
])("who %s learns why there is none", async (_who, choose, title) => {
  simulate({
    dialogs: { choose, alert: 0 },
    permissions: { camera: "blocked" },
    pickers: { picture: { errorMessage: "Broken" } },
  });
  expect(await selectFile()).toEqual({ error: expect.any(String) });
  const told = calls("dialogs").filter(({ name }) => name === "alert");
  expect(told.map(({ args }) => args[0])).toEqual([expect.objectContaining({ title: expect.stringMatching(title) })]);
});

test("a document is measured when the phone doesn't tell its size", async () => {
  await writeText("/cache/a.pdf", "12345");
  simulate({ dialogs: { choose: "fileLibrary" }, pickers: { pdf: { name: "Receipt.pdf", uri: "/cache/a.pdf" } } });
  const document = { uri: "/cache/a.pdf", fileName: "Receipt.pdf" };
  expect(await selectFile(5)).toEqual({ file: document });
  expect(await selectFile(4)).toEqual({ file: { ...document, error: "INVALID_FILE_SIZE" } });
  simulate({ pickers: { pdf: null } });
  expect(await selectFile()).toEqual({ error: "User cancelled document picker" });
});
