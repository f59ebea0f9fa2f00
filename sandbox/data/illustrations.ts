// Pictures for events, offers and articles. They are drawn in the same style as the app's own pictures.
import { type Arrangement, drawPoster, drawScene, POSTER_SIZE, type Scene } from "../../scripts/artwork/scenes";

type Place = Scene["place"];
type Person = Scene["people"][number];

interface Illustration extends Pick<Scene, "icon" | "isNight"> {
  people: readonly [Person, Person];
  arrangement: Arrangement;
  place: Place;
  light: number;
  isOther: boolean;
}

const illustration =
  (arrangement: Arrangement, isOther = false) =>
  (place: Place, first: Person, second: Person, icon: string, light = 0): Illustration => ({
    arrangement,
    isOther,
    place,
    people: [first, second],
    icon,
    light,
  });

/** Shows only the first person, who speaks and holds a list. */
const explained = illustration("alone");
/** Shows only the second person, who waves beside a sign. */
const invited = illustration("alone", true);
/** Two people at a table. */
const talk = illustration("advice");
/** Two people side by side, with a sign to their left or right. */
const pair = illustration("together", true);
const couple = illustration("together");
/** Leaves room for a text on the left. */
const aside = illustration("aside");
const phone = illustration("closeUp", true);
const tablet = illustration("closeUp");

export const illustrations = {
  harbourRun: pair("harbour", "brother", "sister", "run"),
  taiChi: invited("park", "woman", "grandfather", "yin-yang", 1),
  vaccine: talk("clinic", "nurse", "man", "needle", 1),
  newParents: pair("home", "man", "mother", "baby-carriage", 2),
  cooking: explained("shop", "mother", "man", "pot-steam", 1),
  cleanBeach: couple("harbour", "girl", "sister", "recycle", 1),
  retirement: talk("home", "woman", "grandfather", "piggy-bank", 1),

  travel: invited("harbour", "man", "sister", "airplane"),
  homeAndHelper: couple("home", "mother", "grandmother", "home-heart", 3),
  healthForLife: explained("clinic", "physician", "man", "heart-pulse", 2),
  stairs: invited("studio", "woman", "man", "stairs-up", 1),
  moodWorkout: explained("studio", "brother", "woman", "weight-lifter"),
  stepBonus: couple("park", "sister", "man", "shoe-print"),
  sport: pair("park", "brother", "woman", "bike", 2),
  friends: couple("shop", "woman", "brother", "gift"),
  women: talk("clinic", "physician", "woman", "flower", 2),
  trees: pair("park", "mother", "child", "tree"),
  topUp: couple("clinic", "man", "woman", "shield-plus", 1),
  abroad: pair("harbour", "sister", "man", "passport", 1),
  callBack: phone("home", "sister", "man", "phone-in-talk"),

  news: tablet("home", "woman", "man", "newspaper-variant", 3),
  fluSeason: explained("home", "nurse", "man", "thermometer", 1),
  sleep: invited("bedroom", "man", "woman", "sleep"),
  lessSalt: explained("shop", "mother", "man", "food-apple", 1),
  deskStretches: invited("studio", "man", "brother", "human-handsup"),
  firstTrail: pair("park", "man", "sister", "hiking", 1),
  talkAboutIt: talk("home", "woman", "brother", "forum", 2),

  newServices: tablet("home", "woman", "man", "new-box"),
  offersSheet: explained("shop", "woman", "man", "gift", 2),
  checkUp: tablet("clinic", "doctor", "sister", "clipboard-pulse"),
  typhoon: explained("home", "man", "woman", "weather-hurricane", 3),
  tenYears: couple("harbour", "grandmother", "grandfather", "heart", 1),

  policies: phone("home", "woman", "man", "shield-check", 1),
  claim: tablet("home", "woman", "man", "receipt-text-check"),
  healthCard: phone("clinic", "woman", "man", "card-account-details", 1),
  leaflet: explained("home", "sister", "man", "file-document"),
  renewal: explained("home", "grandfather", "man", "calendar-refresh", 1),
  consultant: talk("home", "sister", "man", "handshake", 3),
  webinar: tablet("home", "woman", "man", "presentation-play", 2),
  doctorOnline: explained("clinic", "doctor", "man", "video"),
  secondOpinion: talk("clinic", "physician", "brother", "account-question"),
  mindHealth: invited("park", "man", "sister", "head-heart"),
  nurse: invited("clinic", "man", "nurse", "phone", 2),
  maternity: couple("clinic", "nurse", "woman", "human-pregnant", 1),

  clinicVisit: talk("clinic", "doctor", "mother", "calendar-check", 2),
  virtualReality: invited("home", "man", "brother", "virtual-reality", 1),
  breathing: invited("park", "man", "mother", "meditation", 1),
  bedtime: explained("bedroom", "mother", "man", "book-open-variant"),
  partnersApp: phone("home", "woman", "man", "download", 1),
  course: tablet("studio", "woman", "man", "school", 1),
  luckyDraw: couple("harbour", "sister", "man", "ticket-confirmation"),
  wellnessCard: pair("studio", "man", "woman", "card-account-details-star", 1),

  lightLuggage: { ...invited("harbour", "man", "sister", "airplane"), isNight: true },
  askTheDoctor: { ...explained("home", "physician", "man", "video"), isNight: true },

  lumora: aside("clinic", "physician", "woman", "flower", 2),
} satisfies Record<string, Illustration>;

export type IllustrationName = keyof typeof illustrations;

export const hasIllustration = (name: string): name is IllustrationName => Object.hasOwn(illustrations, name);

/** The part of the drawing that wide pictures show. */
const WIDE = "9.7 0 333.3 200";

export function drawIllustration(
  name: IllustrationName,
  shape: string,
  { width, height }: { width: number; height: number },
): string {
  const { arrangement, ...scene }: Illustration = illustrations[name];
  const isPoster = shape === "poster";
  const drawing = isPoster ? drawPoster(arrangement, scene) : drawScene(arrangement, scene);
  const canvas = isPoster ? `0 0 ${POSTER_SIZE.width} ${POSTER_SIZE.height}` : WIDE;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${canvas}" preserveAspectRatio="xMidYMid slice">${drawing}</svg>`;
}
