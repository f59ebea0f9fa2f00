/*
 * Checks the carousel with three banners: a video file, a picture and a YouTube entry. open()
 * renders it with the app's store, swipeTo() fakes layout and scrolling, and the test then reads
 * which captions and which video element exist. Its steps build on each other: the play event near
 * the start is why the first caption is still missing at the end.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { windowSize } from "@/platform/device/os";
import { prepare } from "@/src/modules/main/testPhone";
import type { PrivilegesBanner } from "@/src/shared/offers/privilegesTypes";
import { Banners } from "./Banners";
import { containerPadding } from "./blockStyles";
import type { DetailsPage } from "./page";

const banner: PrivilegesBanner[] = [
  { videoUrl: "https://a.example/a.webm", caption: { en: "Meet the team" } },
  { src: "/assets/images/chronic-img-1-banner.jpg", caption: "In Central" },
  { youtubeId: "abc", caption: "First visit" },
];
const width = windowSize().width - 2 * containerPadding;

beforeEach(() => {
  prepare();
  // jsdom does not implement pause() on media elements, so a stub stands in for it; afterEach puts
  // the original back.
  jest.spyOn(HTMLMediaElement.prototype, "pause").mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

function open(): HTMLElement {
  const page = { source: { base: { banner }, special: {}, language: "en" }, moduleName: "a", screenId: "s" };
  return render(
    <Provider store={store}>
      <Banners page={page as unknown as DetailsPage} />
    </Provider>,
  ).container;
}

/** Scrolls to a banner. Elements have no size in unit tests, so this sets one. */
function swipeTo(index: number, container: HTMLElement): void {
  // The test does not know which div scrolls, so all of them get the same sizes and the event. Own
  // properties hide the getters of the prototype, which give 0 in jsdom.
  for (const element of container.querySelectorAll("div")) {
    Object.defineProperty(element, "scrollWidth", { value: banner.length * width, configurable: true });
    Object.defineProperty(element, "clientWidth", { value: width, configurable: true });
    element.scrollLeft = index * width;
    fireEvent.scroll(element);
  }
}

test("videos play only while they are in view, and their captions stay hidden once they have started", async () => {
  const container = open();
  const film = () => container.querySelector("video");
  // "abc" is in the list to prove that the YouTube id never appears as text.
  const shown = () => ["Meet the team", "In Central", "First visit", "abc"].filter((text) => screen.queryByText(text));
  expect(shown()).toEqual(["Meet the team", "In Central"]);
  fireEvent.play(film() as HTMLElement);
  expect(shown()).toEqual(["In Central"]);

  swipeTo(1, container);
  await waitFor(() => expect(film()).toBeNull());
  // Banner 2 is now a neighbour and gets mounted. The first caption stays away although the event
  // came before the swipe.
  expect(shown()).toEqual(["In Central", "First visit"]);
  swipeTo(0, container);
  await waitFor(() => expect(film()).not.toBeNull());
  expect(shown()).toEqual(["In Central"]);
});
