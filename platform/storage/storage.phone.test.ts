// Tests storage, files, downloads and uploads, with the phones' code.
import { filesOnDisk, writeFile } from "@/scripts/phone/disk";
import { calls, emit, simulate } from "@/scripts/phone/native";
import { connect } from "@/scripts/phone/requests";
import { testServices } from "@/scripts/phone/testServices";
import { seal, unseal } from "../crypto/cipher";
import { digest } from "../crypto/digest";
import { randomBytes } from "../crypto/random";
import { getSetting, removeSetting, setSetting } from "../device/nativeSettings";
import { upload } from "../http/http";
import { clearCookies, clearWebData } from "../webView/allWebViews";
import {
  clearCache,
  download,
  exists,
  fileBeginsWith,
  fileSize,
  folders,
  move,
  readBase64,
  remove,
  writeBase64,
  writeText,
} from "./files";
import * as plainStore from "./plainStore";
import * as secureStore from "./secureStore";

const NAMES = ["persist:hk.jov.vimo/", "persist_hk.jov.vimo_", "aktivoData", "_index"];
const PICTURE = "https://example.com/doc?id=1";
const SERVICE = "https://example.com/claims";
const PHOTO = `${folders().temporary}/a.jpg`;
const answer = (body: string, status: number, headers = {}) => connect(() => new Response(body, { status, headers }));

const finish = async (_url: string, address: string) => {
  writeFile(address, "new");
  return { status: 200, headers: {} };
};
const breakOff = async (_url: string, address: string) => {
  writeFile(address, "ne");
  throw new Error("unexpected end of stream");
};
/** Sends some data after ten seconds, and then nothing more. */
function sendHalf(_url: string, _address: string, uuid: string) {
  const { ExponentFileSystem } = globalThis.expo.modules as Record<string, { emit(name: string, event: object): void }>;
  setTimeout(() => ExponentFileSystem?.emit("expo-file-system.downloadProgress", { uuid, data: {} }), 10_000);
  return new Promise(() => undefined);
}

testServices({
  secureStore: [
    {
      when: "keys contain characters that phones don't allow",
      async call() {
        await Promise.all(NAMES.map((name) => secureStore.set(name, `of ${name}`)));
        await secureStore.remove("_index");
        return { kept: await Promise.all(NAMES.map(secureStore.get)), keys: await secureStore.keys() };
      },
      returns: {
        kept: ["of persist:hk.jov.vimo/", "of persist_hk.jov.vimo_", "of aktivoData", null],
        keys: NAMES.slice(0, 3),
      },
    },
    {
      when: "a secret must be readable while the phone is locked",
      async call() {
        await secureStore.set("a", "secret");
        return calls("ExpoSecureStore.setValueWithKeyAsync").at(-1)?.slice(1);
      },
      returns: ["secret", "a", { keychainService: "xnAlddacuy", keychainAccessible: 3 }],
    },
    {
      when: "a secret can't be read",
      phone: { "ExpoSecureStore.getValueWithKeyAsync": new Error("User interaction is not allowed.") },
      call: () => secureStore.get("a"),
      returns: new Error("User interaction is not allowed."),
    },
  ],
  plainStore: [
    {
      when: "texts are stored and removed",
      async call() {
        await plainStore.set("a", "");
        await plainStore.set("b", "1");
        await plainStore.remove("b");
        return [await plainStore.get("a"), await plainStore.get("b")];
      },
      returns: ["", null],
    },
    {
      when: "the disk is full",
      phone: {
        "RNCAsyncStorage.multiSet": (_entries: unknown, done: (errors: object[]) => void) =>
          done([{ message: "database or disk is full" }]),
      },
      call: () => plainStore.set("a", "1"),
      returns: new Error("database or disk is full"),
    },
  ],
  nativeSettings: [
    {
      when: "a setting is stored and removed",
      async call() {
        await setSetting("link", "a");
        const kept = await getSetting("link");
        await removeSetting("link");
        return [kept, await getSetting("link").catch((error: Error) => error.message)];
      },
      returns: ["a", 'There is no setting "link"'],
    },
    {
      when: "the customer changes a switch in the system's settings",
      on: "ios",
      async call() {
        const before = await getSetting("ResetData").catch((error: Error) => error.message);
        emit("settingsUpdated", { ResetData: "1" });
        return [before, await getSetting("ResetData")];
      },
      returns: ['There is no setting "ResetData"', "1"],
    },
  ],
  files: [
    {
      when: "a file is written, moved over another one, and removed",
      async call() {
        const [from, to] = [`${folders().temporary}/保單 1.txt`, `${folders().documents}/new/folder/a.txt`];
        await writeText(to, "old");
        await writeBase64(from, btoa("new"));
        await move(from, to);
        const moved = [await exists(from), await fileSize(to), atob(await readBase64(to))];
        await remove(to);
        await remove(to);
        return [...moved, await fileSize(to).catch((error: Error) => error.message)];
      },
      returns: [false, 3, "new", expect.stringContaining("There is no file")],
    },
    {
      when: "the beginning of a file is compared",
      async call() {
        const path = `${folders().cache}/a.pdf`;
        await writeText(path, "%PDF-1.4");
        return [await fileBeginsWith(path, "%PDF"), await fileBeginsWith(path, "<!do")];
      },
      returns: [true, false],
    },
    {
      when: "the customer's files are deleted twice, and the app's own stay",
      async call() {
        const [opened, kept] = [`${folders().cache}/Policy.pdf`, `${folders().documents}/kept.txt`];
        for (const path of [opened, kept]) await writeText(path, "a");
        await clearCache();
        await clearCache();
        return [await exists(opened), await exists(kept)];
      },
      returns: [false, true],
    },
    {
      when: "a path comes from before an update of the app",
      on: "ios",
      async call() {
        await writeText(`${folders().documents}/a.txt`, "kept");
        const old = "/var/mobile/Containers/Data/Application/FFFFFFFF-0000-4000-8000-000000000000/Documents/a.txt";
        return exists(old);
      },
      returns: true,
    },
    {
      when: "a document is downloaded",
      async call() {
        answer("%PDF", 200, { "Content-Type": "application/pdf" });
        const { path = "", ...reply } = await download(PICTURE, { headers: { apikey: "1" } });
        return [reply, path.startsWith(`${folders().temporary}/`), path.slice(-4), Object.values(filesOnDisk())];
      },
      returns: [{ status: 200, headers: { "content-type": "application/pdf" } }, true, ".pdf", ["%PDF"]],
    },
    {
      when: "a download returns an error page, half a picture, and then a whole one",
      async call() {
        const to = `${folders().cache}/a b.png`;
        const get = async () => {
          const outcome = await download(PICTURE, { to }).catch((error: Error) => error.message);
          return [outcome, ...Object.values(filesOnDisk())];
        };
        await writeText(to, "old");
        answer("<html>", 500);
        const failed = await get();
        simulate({ "ExponentFileSystem.downloadResumableStartAsync": breakOff });
        const broken = await get();
        simulate({ "ExponentFileSystem.downloadResumableStartAsync": finish });
        return [failed, broken, await get()];
      },
      returns: [
        [{ status: 500, headers: expect.anything() }, "old"],
        ["unexpected end of stream", "old"],
        [expect.objectContaining({ path: expect.stringMatching(/a b\.png$/) }), "new"],
      ],
    },
    {
      when: "a download ends after the customer has signed out",
      phone: {
        "ExponentFileSystem.downloadResumableStartAsync": async (url: string, address: string) => {
          await clearCache();
          // A file of the next customer.
          await writeText(`${folders().temporary}/a.txt`, "new");
          return finish(url, address);
        },
      },
      call: async () => [(await download(PICTURE)).path, ...Object.values(filesOnDisk())],
      returns: [undefined, "new"],
    },
    {
      when: "the server sends some data slowly, and then nothing more",
      async call() {
        jest.useFakeTimers();
        simulate({ "ExponentFileSystem.downloadResumableStartAsync": sendHalf });
        const outcome = download(PICTURE).catch((error: Error) => [error.message, Date.now()]);
        const start = Date.now();
        await jest.advanceTimersByTimeAsync(60_000);
        const [message, end] = (await outcome) as [string, number];
        jest.useRealTimers();
        return [message, end - start, calls("ExponentFileSystem.networkTaskCancelAsync").length];
      },
      returns: ["The server sends nothing", 25_000, 1],
    },
    {
      when: "the system cancels the download",
      phone: { "ExponentFileSystem.downloadResumableStartAsync": null },
      call: () => download(PICTURE),
      returns: new Error("The download was cancelled"),
    },
  ],
  http: [
    {
      when: "a file is uploaded, which the phone reads itself",
      async call() {
        let sent: [headers: Headers, form: unknown] | undefined;
        connect((_url, { headers, body }) => {
          sent = [new Headers(headers), JSON.parse(String(body))];
          return new Response("<html>", { status: 503, headers: { "Content-Type": "text/html" } });
        });
        const photo = { name: "image", fileName: "receipt01.jpg", type: "image/jpeg", path: PHOTO };
        const parts = [{ name: "claim", text: "{}" }, photo];
        const reply = await upload(SERVICE, { headers: { Accept: "application/json" }, parts });
        const { status, headers } = reply;
        return [status, headers, await reply.text(), sent?.[0].get("accept"), sent?.[0].has("content-type"), sent?.[1]];
      },
      returns: [
        503,
        { "content-type": "text/html" },
        "<html>",
        "application/json",
        false,
        [
          expect.objectContaining({ string: "{}", fieldName: "claim" }),
          expect.objectContaining({ uri: `file://${PHOTO}`, name: "receipt01.jpg", type: "image/jpeg" }),
        ],
      ],
    },
    {
      when: "the response to an upload breaks off, but the server has the data",
      call() {
        const half = new ReadableStream({ pull: (controller) => controller.error(new Error("connection lost")) });
        connect(() => new Response(half, { headers: { "Content-Type": "application/json" } }));
        return upload(SERVICE, { parts: [] });
      },
      returns: expect.objectContaining({ status: 200, headers: { "content-type": "application/json" } }),
    },
    {
      when: "an upload can't reach the server",
      call: () => upload(SERVICE, { parts: [] }),
      returns: new Error("Network request failed"),
    },
    {
      when: "an upload takes too long",
      call() {
        connect(() => new Promise(() => undefined));
        const tooLate = new AbortController();
        setTimeout(() => tooLate.abort(), 10);
        return upload(SERVICE, { parts: [], signal: tooLate.signal });
      },
      returns: new Error("Aborted"),
    },
  ],
  webViews: [
    { when: "cookies are deleted", call: clearCookies, nativeCalls: [["WebViews.clearCookies"]] },
    { when: "everything that pages have stored is deleted", call: clearWebData, nativeCalls: [["WebViews.clearData"]] },
  ],
});

test("random bytes come from the system, and only the right key decrypts data", async () => {
  // In development, the package may use `Math.random` instead.
  const release = jest.replaceProperty(globalThis as { __DEV__?: boolean }, "__DEV__", false);
  simulate({ "ExpoCrypto.getRandomValues": (bytes: Uint8Array) => void bytes.fill(calls().length) });
  const [key, other, nonce] = [randomBytes(32), randomBytes(32), randomBytes(12)];
  release.restore();
  expect([key[31], other[0], nonce.length]).toEqual([1, 2, 12]);

  const sealed = await seal(key, nonce, Uint8Array.of(1, 2, 3));
  expect(await unseal(key, nonce, sealed)).toEqual(Uint8Array.of(1, 2, 3));
  await expect(unseal(other, nonce, sealed)).rejects.toThrow();
});

test("the phone computes digests itself", async () => {
  expect(await digest("abc")).toHaveLength(64);
  expect(calls()).toEqual([["ExpoCrypto.digestStringAsync", "SHA-256", "abc", expect.anything()]]);
});
