// Simulates the vendor's audio player in unit tests, since jsdom plays nothing. The playing time follows the test's
// clock. A sound loads within a second, and never if its address contains "missing".
//
//   jest.mock("expo-audio", () => jest.requireActual("@/scripts/simulatedAudio"));
import type { AudioPlayer, AudioStatus } from "expo-audio";

export const DURATION_SECONDS = 60;

class SimulatedSound {
  isLoaded = false;
  duration = 0;
  private place = 0;
  private startedAt?: number;
  private report: (status: AudioStatus) => void = () => undefined;

  constructor(private readonly address: string) {
    setTimeout(() => this.load(), 500);
  }

  private load(): void {
    const isMissing = this.address.includes("missing");
    this.isLoaded = !isMissing;
    this.duration = isMissing ? 0 : DURATION_SECONDS;
    this.reportStatus(isMissing ? "404" : null);
  }

  private reportStatus(error: string | null = null): void {
    this.report({ playing: this.playing, error } as AudioStatus);
  }

  get currentTime(): number {
    const played = this.startedAt === undefined ? 0 : (Date.now() - this.startedAt) / 1000;
    return Math.min(this.place + played, DURATION_SECONDS);
  }

  get playing(): boolean {
    return this.startedAt !== undefined && this.currentTime < DURATION_SECONDS;
  }

  play(): void {
    this.startedAt = Date.now();
    this.reportStatus();
  }

  pause(): void {
    this.place = this.currentTime;
    this.startedAt = undefined;
    this.reportStatus();
  }

  async seekTo(seconds: number): Promise<void> {
    this.place = seconds;
    if (this.startedAt !== undefined) this.startedAt = Date.now();
  }

  addListener(_event: string, report: (status: AudioStatus) => void): void {
    this.report = report;
  }

  setActiveForLockScreen(): void {}

  remove(): void {}

  release(): void {
    this.startedAt = undefined;
  }
}

export const createAudioPlayer = ({ uri }: { uri: string }) => new SimulatedSound(uri) as unknown as AudioPlayer;
export const setAudioModeAsync = async (): Promise<void> => undefined;
