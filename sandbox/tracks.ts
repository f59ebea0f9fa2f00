// The partners' audio tracks: a minute of soft tones each, created when it's first played.
import type { Texts } from "./data/configuration";

const SECONDS = 60;
const RATE = 8000;

interface Track {
  title: Texts;
  /** The frequencies, in hertz. */
  tones: readonly number[];
}

const tracks = new Map<string, Track>([
  ["rain", { title: { en: "Rain on the harbour", zh: "海港細雨" }, tones: [110, 165, 220] }],
  ["breath", { title: { en: "Ten slow breaths", zh: "十次慢呼吸" }, tones: [131, 196, 262] }],
  ["body", { title: { en: "From head to toe", zh: "由頭到腳放鬆" }, tones: [98, 147, 247] }],
  ["ferry", { title: { en: "The last ferry", zh: "最後一班渡輪" }, tones: [147, 185, 220] }],
  ["lantern", { title: { en: "The lantern that slept", zh: "打瞌睡的燈籠" }, tones: [123, 185, 247] }],
  ["dolphin", { title: { en: "A dolphin moves house", zh: "海豚搬家記" }, tones: [139, 175, 262] }],
]);

export const trackTitle = (id: string): Texts => tracks.get(id)?.title ?? { en: id, zh: id };

const sounds = new Map<string, Uint8Array<ArrayBuffer>>();

/** Returns a WAV file with 8 bits per sample. The tones swell and fade every six seconds. */
function wave(tones: readonly number[]): Uint8Array<ArrayBuffer> {
  const length = SECONDS * RATE;
  const file = Buffer.alloc(44 + length);
  file.write("RIFF", 0);
  file.writeUInt32LE(36 + length, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write("data", 36);
  file.writeUInt32LE(length, 40);
  for (let sample = 0; sample < length; sample++) {
    const time = sample / RATE;
    const loudness = Math.sin((Math.PI * (time % 6)) / 6) ** 2 * (30 / tones.length);
    const sum = tones.reduce((total, tone) => total + Math.sin(2 * Math.PI * tone * time), 0);
    file[44 + sample] = 128 + Math.round(loudness * sum);
  }
  return new Uint8Array(file);
}

export function soundOf(id: string): Uint8Array<ArrayBuffer> | undefined {
  const track = tracks.get(id);
  if (!track) return undefined;
  const sound = sounds.get(id) ?? wave(track.tones);
  sounds.set(id, sound);
  return sound;
}
