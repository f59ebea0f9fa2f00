// The phone's own files over small stand-ins of their packages, which are as strict as the real ones.
const mockItems = new Map<string, string>();
const mockFiles = new Map<string, string>();
const mockServer = jest.fn<{ status: number; headers: object } | Error, []>();

function mockItem(key: string, options: { keychainService?: string }): string {
  if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key ${key}`);
  return `${options.keychainService}/${key}`;
}

jest.mock("expo-secure-store", () => ({
  getItemAsync: async (key: string, options: object) => mockItems.get(mockItem(key, options)) ?? null,
  setItemAsync: async (key: string, text: string, options: object) => void mockItems.set(mockItem(key, options), text),
  deleteItemAsync: async (key: string, options: object) => void mockItems.delete(mockItem(key, options)),
}));

jest.mock("expo-file-system/legacy", () => ({
  cacheDirectory: "file:///home/Caches/",
  documentDirectory: "file:///home/Documents/",
  FileSystemSessionType: {},
  makeDirectoryAsync: async () => undefined,
  getInfoAsync: async (uri: string) => ({ exists: mockFiles.has(uri) }),
  deleteAsync: async (uri: string) => void mockFiles.delete(uri),
  moveAsync: async ({ from, to }: { from: string; to: string }) => {
    mockFiles.set(to, mockFiles.get(from) ?? "");
    mockFiles.delete(from);
  },
  createDownloadResumable: (_url: string, uri: string) => ({
    downloadAsync: async () => {
      mockFiles.set(uri, "what came");
      const reply = mockServer();
      if (reply instanceof Error) throw reply;
      return reply;
    },
    cancelAsync: async () => undefined,
  }),
}));

// With their endings, or the browser's files would come.
const secureStore = jest.requireActual<typeof import("./secureStore")>("./secureStore.ts");
const files = jest.requireActual<typeof import("./files")>("./files.ts");

test("secrets keep keys that the phone refuses, and are listed", async () => {
  const names = ["persist:hk.jov.vimo/", "persist_hk.jov.vimo_", "aktivoData", "_index"];
  await Promise.all(names.map((name) => secureStore.set(name, `of ${name}`)));
  await secureStore.set("aktivoData", "again");
  await secureStore.remove("_index");
  expect(await secureStore.keys()).toEqual(names.slice(0, 3));
  expect(await Promise.all(names.map(secureStore.get))).toEqual([
    "of persist:hk.jov.vimo/",
    "of persist_hk.jov.vimo_",
    "again",
    null,
  ]);
});

test("a download replaces the file only once it is whole, and leaves no other", async () => {
  const to = "/home/Caches/a b.png";
  const stored = "file:///home/Caches/a%20b.png";
  mockFiles.set(stored, "old");

  mockServer.mockReturnValue({ status: 500, headers: {} });
  expect(await files.download("https://example.com", { to })).toEqual({ status: 500, headers: {} });
  mockServer.mockReturnValue(new Error("unexpected end of stream"));
  await expect(files.download("https://example.com", { to })).rejects.toThrow("unexpected end");
  expect([...mockFiles]).toEqual([[stored, "old"]]);

  mockServer.mockReturnValue({ status: 200, headers: { "Content-Type": "image/png" } });
  expect(await files.download("https://example.com", { to })).toMatchObject({
    path: to,
    headers: { "content-type": "image/png" },
  });
  expect([...mockFiles]).toEqual([[stored, "what came"]]);
});
