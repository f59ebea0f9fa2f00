// Partners' sounds: what their pages can ask for, what is reported to them, and where a sound continues.
import { SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import * as player from "@/platform/media/audioPlayer";
import { prepare } from "@/src/modules/main/testPhone";
import { stopSounds } from "@/src/modules/vimo-ps-meditation/onSignOut";
import { AudioRemote } from "./AudioRemote";
import { audioModule } from "./audioModule";
import { readTrack } from "./storedTracks";

jest.mock("expo-audio", () => jest.requireActual("@/scripts/simulatedAudio"));

const link = { path: "sounds", name: "SOUNDS" };
const sounds = audioModule({ moduleName: "vimo-ps-meditation", screenName: "page", link });

interface Report {
  action: string;
  payload?: { progress: number; isPaused: boolean };
}

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const pages: AudioRemote[] = [];

/** Opens a partner's page that shows a track. */
async function openPage(id: string, metadata: object = {}) {
  const reports: Report[] = [];
  const remote = new AudioRemote((message) => reports.push(message as Report));
  pages.push(remote);
  remote.begin();
  const send = async (command: string, payload?: object) => {
    remote.handle({ action: `@VIMO_MOBILE/${command}`, payload });
    await pass(0);
  };
  await send("AUDIO_ON_METADATA_LOADED", { id, src: `https://partner.example/${id}.mp3`, duration: 60, ...metadata });
  const lastReport = () => {
    const { action = "", payload } = reports.at(-1) ?? {};
    const place = payload && [Math.floor(payload.progress), payload.isPaused];
    return [action.replace("@VIMO_MOBILE/AUDIO_", ""), ...(place ?? [])];
  };
  return { remote, send, lastReport, reports };
}

/** Loads the feature again, as after each PIN. */
async function enterApp(): Promise<void> {
  sagaRegistry.clearAll();
  sounds.init();
  reducerRegistry.replaceReducers();
  await pass(0);
}

beforeEach(async () => {
  jest.useFakeTimers();
  prepare();
  await enterApp();
});
afterEach(async () => {
  for (const remote of pages.splice(0)) remote.end();
  await player.reset();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test("a page that is opened again continues its track where the customer stopped", async () => {
  const rain = await openPage("rain");
  await rain.send("PLAY_AUDIO");
  await pass(21);
  expect(rain.lastReport()).toEqual(["ON_PROGRESS", 20, false]);
  await rain.send("PAUSE_AUDIO");
  await pass(1);
  expect(rain.lastReport()).toEqual(["ON_PROGRESS", 20, true]);

  const story = await openPage("story");
  await story.send("PLAY_AUDIO");
  await pass(5);
  expect([rain.lastReport(), story.lastReport()]).toEqual([["REMOTE_PAUSE"], ["ON_PROGRESS", 4, false]]);

  const again = await openPage("rain");
  expect(again.lastReport()).toEqual(["ON_STATE_UPDATED", 20, true]);
  await again.send("PLAY_AUDIO");
  await pass(4);
  expect(again.lastReport()).toEqual(["ON_PROGRESS", 24, false]);
});

test("a finished track starts from the beginning", async () => {
  const page = await openPage("rain");
  await page.send("PLAY_AUDIO");
  await pass(62);
  expect([page.lastReport(), readTrack("rain-en")?.progress]).toEqual([["ON_ENDED"], 0]);
  await page.send("PLAY_AUDIO");
  await pass(3);
  expect(page.lastReport()).toEqual(["ON_PROGRESS", 2, false]);
});

test("closing the page ends its sound and saves the position, but going back doesn't end it", async () => {
  const page = await openPage("rain");
  await page.send("PLAY_AUDIO");
  await pass(11);
  page.remote.end();
  await pass(10);
  expect(await player.state()).toBe("playing");
  page.remote.cleanUp();
  await pass(1);
  expect([await player.queue(), readTrack("rain-en")?.progress]).toEqual([[], expect.closeTo(20.5, 0)]);
});

test("a sound that plays while the app is locked ends after the PIN, and an empty player isn't polled", async () => {
  const page = await openPage("rain");
  await page.send("PLAY_AUDIO");
  await pass(6);
  page.remote.end();
  store.dispatch({ type: "END" });
  await pass(10);
  await enterApp();
  expect([await player.queue(), readTrack("rain-en")]).toEqual([[], expect.objectContaining({ isPaused: true })]);
  expect(readTrack("rain-en")?.progress).toBeCloseTo(15.5, 0);
  await pass(1);
  expect(jest.getTimerCount()).toBe(0);

  store.dispatch({ type: SIGN_OUT });
  expect(readTrack("rain-en")).toBeUndefined();
});

test("a sound that the page starts during the sign-out ends with it", async () => {
  const auth = (state = { token: "t" }, { type }: { type: string }) => (type === SIGN_OUT ? { token: "" } : state);
  reducerRegistry.register(persistedReducerName, "auth", auth);
  reducerRegistry.replaceReducers();
  const page = await openPage("rain");
  await page.send("PLAY_AUDIO");
  stopSounds();
  await page.send("PLAY_AUDIO");
  await pass(1);
  expect(await player.state()).toBe("playing");
  page.remote.handle({ action: "@VIMO_MOBILE/PLAY_AUDIO" });
  store.dispatch({ type: SIGN_OUT });
  page.remote.end();
  await pass(5);
  expect([await player.state(), await player.queue()]).toEqual(["stopped", []]);
});

test("the position stays saved if the sound can't be loaded, and the next press tries again", async () => {
  const page = await openPage("rain");
  await page.send("PLAY_AUDIO");
  await pass(31);
  await page.send("DESTROY_AUDIO");
  await page.send("AUDIO_ON_METADATA_LOADED", { id: "rain", src: "https://partner.example/missing.mp3", duration: 60 });
  await page.send("PLAY_AUDIO");
  await pass(3);
  expect([await player.state(), readTrack("rain-en")?.progress]).toEqual(["stopped", expect.closeTo(30.5, 0)]);
  await page.send("AUDIO_ON_METADATA_LOADED", { id: "rain", src: "https://partner.example/rain.mp3", duration: 60 });
  await page.send("PLAY_AUDIO");
  await page.send("PAUSE_AUDIO");
  await pass(3);
  expect(readTrack("rain-en")?.progress).toBeCloseTo(30.5, 0);
  await page.send("PLAY_AUDIO");
  await pass(2);
  expect(await player.position()).toBeCloseTo(32.5, 0);
});

test("the last command counts, even if the player is slow", async () => {
  const page = await openPage("rain");
  page.remote.handle({ action: "@VIMO_MOBILE/PLAY_AUDIO" });
  await page.send("PAUSE_AUDIO");
  await pass(5);
  expect(await player.position()).toBe(0);

  page.remote.handle({ action: "@VIMO_MOBILE/PLAY_AUDIO" });
  const payload = { id: "rain", src: "https://partner.example/rain.mp3", duration: 60 };
  page.remote.handle({ action: "@VIMO_MOBILE/AUDIO_ON_METADATA_LOADED", payload });
  await pass(5);
  expect(await player.position()).toBeCloseTo(4.5, 0);
});
