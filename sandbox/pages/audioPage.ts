// A partner's page with audio content. It only has the buttons: the app plays the sound, and reports the position.
import { html, raw } from "hono/html";
import type { Texts } from "../data/configuration";
import type { IllustrationName } from "../data/illustrations";
import { trackTitle } from "../tracks";
import { hero, insurerPage, type Language } from "./pageLayout";

interface Site {
  illustration: IllustrationName;
  title: Texts;
  text: Texts;
  artist: string;
  /**
   * Each name serves as the radio button's value, as the key for trackTitle and as the file name
   * before ".wav". The first is selected when no earlier choice is found.
   */
  tracks: readonly string[];
}

/**
 * The keys are the ids that audioPage accepts. Another id finds no site, and so gives no page.
 */
const sites = new Map<string, Site>([
  [
    "meditation",
    {
      illustration: "breathing",
      title: { en: "Evening Calm", zh: "晚間靜心" },
      text: {
        en: "Choose a meditation, press play and put the phone away. It goes on without this page.",
        zh: "選擇冥想練習，按下播放，然後放下手機。離開此頁後仍會繼續播放。",
      },
      artist: "Evening Calm",
      tracks: ["rain", "breath", "body"],
    },
  ],
  [
    "stories",
    {
      illustration: "bedtime",
      title: { en: "Bedtime Stories", zh: "睡前故事" },
      text: {
        en: "Three stories for small listeners. They go on when the screen is dark.",
        zh: "為小朋友準備的三個故事，關上螢幕後仍會繼續播放。",
      },
      artist: "Bedtime Stories",
      tracks: ["ferry", "lantern", "dolphin"],
    },
  ],
]);

/**
 * The buttons take `play`, `pause` and `stop`. The other three go into data attributes of the
 * player, where the script reads them, so the script is the same for both languages.
 */
const texts = {
  en: { play: "Play", pause: "Pause", stop: "Stop", playing: "Playing", paused: "Paused", ended: "Finished" },
  zh: { play: "播放", pause: "暫停", stop: "停止", playing: "播放中", paused: "已暫停", ended: "已播放完畢" },
};

/**
 * In seconds. It goes to the app with each track, and it is the end of the progress bar. The clock
 * in the script writes a fixed "0:" before the seconds, so a track of several minutes needs a
 * change there too.
 */
const DURATION = 60;

/**
 * WebKit draws the bar with its own pseudo-elements once `appearance` is none, so the colours are
 * set there as well as on the element itself.
 */
const style = `
  progress { display: block; width: 100%; height: 8px; border: 0; border-radius: 4px; appearance: none; overflow: hidden; background: #ededfe }
  progress::-webkit-progress-bar { background: #ededfe }
  progress::-webkit-progress-value { background: #494df4 }
  .buttons { display: flex; gap: 12px }
  .buttons button { flex: 1; margin-top: 24px; padding: 11px 4px }
`;

/**
 * The buttons only send their value as the action. The text and the bar change when the app
 * reports back, so the page follows the player even if something else pauses it. The last line
 * calls `choose` on load, which tells the app the track before anybody presses play; a stored name
 * that fits no track falls back to the first. Setting `checked` from a script fires no change
 * event, so `choose` doesn't start itself again. `show` without seconds leaves the bar where it
 * is; with 7.9 it writes "0:07".
 */
const script = `
  const post = (name, payload) =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@VIMO_MOBILE/" + name, payload }));
  const player = document.querySelector("#player");
  const state = document.querySelector("#state");
  const time = document.querySelector("#time");
  const bar = document.querySelector("progress");
  const key = location.pathname;

  function show(text, seconds) {
    state.textContent = text;
    if (seconds === undefined) return;
    bar.value = seconds;
    time.textContent = "0:" + String(Math.floor(seconds)).padStart(2, "0");
  }

  /** Selects a track, and stores the choice for the next visit. */
  function choose(choice) {
    for (const track of document.querySelectorAll("[name=track]")) track.checked = track === choice;
    localStorage.setItem(key, choice.value);
    show(player.dataset.paused, 0);
    const { src, title } = choice.dataset;
    post("AUDIO_ON_METADATA_LOADED", { id: choice.value, src, duration: ${DURATION}, title, artist: player.dataset.artist });
  }

  for (const choice of document.querySelectorAll("[name=track]")) choice.addEventListener("change", () => choose(choice));
  for (const button of document.querySelectorAll("button")) button.addEventListener("click", () => post(button.value));

  document.addEventListener("reactNativeMessage", ({ detail }) => {
    const { action, payload } = typeof detail === "string" ? JSON.parse(detail) : detail;
    const { paused, playing, ended } = player.dataset;
    if (action === "@VIMO_MOBILE/AUDIO_ON_STATE_UPDATED") show(paused, payload.progress);
    if (action === "@VIMO_MOBILE/AUDIO_ON_PROGRESS") show(payload.isPaused ? paused : playing, payload.progress);
    if (action === "@VIMO_MOBILE/AUDIO_ON_ENDED") show(ended, ${DURATION});
    if (action === "@VIMO_MOBILE/AUDIO_REMOTE_PAUSE") show(paused);
  });
  choose(document.querySelector("[value='" + localStorage.getItem(key) + "']") ?? document.querySelector("[name=track]"));
`;

/**
 * `tracks` is the address under which the sound files lie, without a slash at the end. It isn't
 * the list of names, which comes from the site. The result is undefined for an unknown id.
 */
export function audioPage(language: Language, id: string, tracks: string) {
  const site = sites.get(id);
  if (!site) return undefined;
  const t = texts[language];
  // The script sends `data-src` and `data-title` to the app when the track is chosen, so the app
  // gets its title in the page's language.
  const choice = (track: string) => {
    const title = trackTitle(track)[language];
    const source = `${tracks}/${track}.wav`;
    return html`<label class="choice card">
      <input type="radio" name="track" value="${track}" data-src="${source}" data-title="${title}">${title}
    </label>`;
  };
  // The ids and data attributes are what the script looks for, and the values of the three buttons
  // are the ends of action names. Renaming one here needs the same change in the script.
  const content = html`
    <style>${raw(style)}</style>
    ${hero(site.illustration)}
    <h1>${site.title[language]}</h1>
    <p>${site.text[language]}</p>
    ${site.tracks.map(choice)}
    <section id="player" data-artist="${site.artist}" data-playing="${t.playing}" data-paused="${t.paused}" data-ended="${t.ended}">
      <p style="display: flex; justify-content: space-between; margin: 24px 0 4px"><span id="state" role="status">${t.paused}</span><span id="time">0:00</span></p>
      <progress max="${DURATION}" value="0"></progress>
      <div class="buttons">
        <button type="button" value="PLAY_AUDIO">${t.play}</button>
        <button type="button" class="plain" value="PAUSE_AUDIO">${t.pause}</button>
        <button type="button" class="plain" value="STOP_AUDIO">${t.stop}</button>
      </div>
    </section>`;
  return insurerPage(language, site.title[language], content, script);
}
