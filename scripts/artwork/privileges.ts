// The pictures of partner services and offers, by their paths in the settings. The tables say what each picture shows.
import { ACCENT, WHITE } from "./colours";
import { drawIcon, libraryIcon, type Picture } from "./draw";
import { iconOnTint } from "./drawPictures";
import { type Arrangement, drawScene, SCENE_SIZE, type Scene } from "./scenes";
import { parseTable, splitWords } from "./splitWords";

interface Row {
  key: string;
  /** The name of the picture's file, without its extension. */
  file: string;
  picture: Picture;
}

/** For each subject: the place, the two people, and one icon for each of its pictures. */
const subjects = parseTable(`
  jov-goal=park:woman:brother:run:trophy:shoe-print
  chronic=clinic:doctor:grandfather:heart-pulse:clipboard-pulse:pill
  ci-prevention=clinic:physician:man:shield-plus:microscope:clipboard-check
  ci-rehabilitate=home:nurse:grandmother:hand-heart:weight-lifter:hospital-box
  health-library=home:mother:child:book-heart:book-open-variant:headphones
  mannings=shop:sister:woman:pill:basket:ticket-percent
  fancl=shop:woman:mother:lotion:leaf:face-woman-shimmer
  mental-health-guru=home:man:sister:head-heart:school:forum
  moodgym=studio:brother:woman:emoticon-happy:head-lightbulb:chart-line
  oxford-vr=home:doctor:man:virtual-reality:head-heart:safety-goggles
  smiling-mind=park:mother:girl:meditation:emoticon-happy:weather-sunny
  wellness-companion=harbour:sister:grandmother:account-heart:forum:calendar-check
  wellness-programme=studio:woman:man:yoga:food-apple:spa:scale-bathroom
  aquatic=pool:brother:grandfather:swim
  caregivers=home:nurse:grandfather:hand-heart
  dna=clinic:physician:woman:dna
  family-consuelling=home:mother:brother:account-group
  firstaid=park:nurse:child:medical-bag
  premiercheckup=clinic:doctor:sister:clipboard-pulse
  rentalequi=home:man:grandmother:wheelchair
  second-opinion=clinic:physician:brother:account-question
  standardcheckup=clinic:doctor:man:stethoscope
  transport=harbour:nurse:grandmother:ambulance
  dementiascreening=clinic:physician:grandfather:brain
  dementiacaregivertraining=home:nurse:woman:account-school
  storytaler=bedroom:mother:girl:book-open-variant:moon-waning-crescent:headphones
  vaccination=clinic:nurse:child:needle:shield-check:calendar-check
  chinesemed=shop:grandfather:sister:mortar-pestle
  teleconsultation=home:physician:woman:video-account:calendar-clock:pill
  thera-talk=home:sister:man:forum:head-heart:video-account
  cosmetic_dermatology=clinic:physician:mother:face-woman-shimmer:lotion-plus:weather-sunny
  refractive_surgery=clinic:doctor:woman:eye-plus:glasses:eye
  maternity_services=clinic:nurse:mother:mother-nurse:baby-carriage:baby-bottle
  fertility_solution=clinic:physician:sister:human-pregnant:clipboard-pulse:baby-carriage
  sports-pa=park:brother:sister:bike:basketball:run
  cdp-banner=clinic:nurse:grandmother:heart-pulse:food-apple:chart-line
  three-hypers-plan=clinic:doctor:grandfather:heart-pulse:blood-bag
  sleep-quality-plan=bedroom:mother:man:sleep:bed
  menopause-plan=park:physician:mother:flower:account-heart
  top-up=harbour:man:woman:plus-circle
  zestra=harbour:sister:brother:wallet-giftcard
  offers=harbour:woman:man:gift
  referral=park:woman:sister:account-multiple-plus
  gogreen=park:man:girl:sprout
  women=home:mother:woman:flower
  appointment=clinic:nurse:man:calendar-plus
  wellness-options=studio:sister:brother:view-grid-plus
  coupon=shop:woman:brother:ticket-percent
  progress=park:brother:mother:trending-up
  cos-ihcs=home:nurse:grandfather:hospital-box
  cpc-dc=clinic:doctor:woman:clipboard-check
`);

const order: readonly Arrangement[] = ["advice", "alone", "closeUp", "together"];
const positions = new Map([...subjects.keys()].map((subject, index) => [subject, index]));

/** Returns one of a subject's pictures. By default, each of them has a different arrangement. */
function scene(subject: string, number = 1, arrangement?: Arrangement): Picture {
  const [place, first, second, ...icons] = subjects.get(subject)?.split(":") ?? [];
  const icon = icons[number - 1];
  if (!icon) throw new Error(`"${subject}" has no picture ${number}`);
  const position = positions.get(subject) ?? 0;
  const turn = position + number;
  const description = {
    place,
    people: [first, second],
    icon,
    light: turn,
    isOther: position % 3 === 1,
  } as unknown as Scene;
  return { ...SCENE_SIZE, content: drawScene(arrangement ?? order[turn % order.length] ?? "alone", description) };
}

const row = (key: string, picture: Picture, file = fileOf(key)): Row => ({ key, file, picture });

/**
 * Returns the name of the picture's file, without its extension. "_web" becomes "_mobile", since the files are for
 * phones.
 */
function fileOf(key: string): string {
  const [name = ""] = (key.split("/").pop() ?? "").split(".");
  return name
    .replace("@3x", "")
    .replace("_web", "_mobile")
    .replace(/-banner-mobile$/, "-banner");
}

/** Returns `count` pictures for each name. `pattern` is their path, with "<subject>" and "<n>" for the number. */
const numbered = (pattern: string, count: number, names: string): Row[] =>
  splitWords(names).flatMap((subject) =>
    Array.from({ length: count }, (_, index) =>
      row(pattern.replace("<subject>", subject).replace("<n>", String(index + 1)), scene(subject, index + 1)),
    ),
  );

const BANNER = "/assets/images/<subject>-img-<n>-banner.jpg";
const services = [
  ...numbered(
    BANNER,
    3,
    `jov-goal chronic ci-prevention ci-rehabilitate health-library mannings fancl mental-health-guru moodgym
    oxford-vr smiling-mind wellness-companion`,
  ),
  ...numbered(BANNER, 4, "wellness-programme"),
  ...numbered(
    BANNER,
    1,
    `aquatic caregivers dna family-consuelling firstaid premiercheckup rentalequi second-opinion standardcheckup
    transport`,
  ),
  ...numbered("/assets/images/<subject>-img-<n>-banner.png", 1, "dementiascreening dementiacaregivertraining"),
  ...numbered("/assets/images/<subject>-img-<n>.jpg", 3, "storytaler vaccination"),
  ...numbered("/assets/images/<subject>-img-<n>.jpg", 1, "chinesemed"),
  ...numbered("/assets/images/<subject>-img-<n>-mobile.jpg", 3, "thera-talk"),
  ...numbered(
    "/assets/images/<subject>_img_<n>_web.jpg",
    3,
    "cosmetic_dermatology refractive_surgery maternity_services fertility_solution",
  ),
  ...numbered("/assets/images/<subject>-img-<n>.png", 3, "sports-pa"),
  ...numbered("/assets/images/<subject>-<n>.png", 3, "cdp-banner"),
];

const planIcons = parseTable(
  "three-hypers-plan=heart-pulse sleep-quality-plan=sleep menopause-plan=flower top-up=plus-circle",
);
const plans = [...planIcons].flatMap(([plan, icon]) => [
  row(`/assets/images/icon-${plan}.png`, { content: iconOnTint(icon) }),
  row(`/assets/images/image-${plan}.png`, scene(plan)),
  ...(plan === "top-up" ? [] : [row(`/assets/images/service-card-image-${plan}.png`, scene(plan, 2))]),
]);

/** Other pictures in "/assets/images/": the subject, and optionally the picture's number and arrangement. */
const others = parseTable(`
  teleconsultation-img-1.png=teleconsultation:1 teleconsultation-img-2.jpg=teleconsultation:2
  teleconsultation-img-3.jpg=teleconsultation:3 non-zestra-banner-mobile.jpg=offers
  zestra-banner-mobile.jpg=zestra women-product/banner_promp_eb_mobile@3x.jpg=women
  my-privileges-offers-header.jpg=offers:1:aside my-privileges-offers-header-sports.png=sports-pa:3:aside
  my-privileges-offers-header-referral.png=referral:1:aside offercard-gogreen.png=gogreen
  pic-make-appointment.png=appointment pic-more-wellness-options.png=wellness-options pic-redeem-coupon.png=coupon
  pic-track-progress.png=progress img-caregiver.png=caregivers img-standardcheckup.png=standardcheckup
  img-cos-ihcs.png=cos-ihcs img-cpc-dc.png=cpc-dc
`);
const singles = [...others].map(([name, subject]) => {
  const [about = "", number = "1", arrangement] = subject.split(":");
  return row(`/assets/images/${name}`, scene(about, Number(number), arrangement as Arrangement | undefined));
});

const icon = (name: string, colour = ACCENT): Picture => ({
  content: drawIcon(libraryIcon(name), colour),
  width: 96,
  height: 96,
});
const icons = [
  row("/assets/images/neurum-logo@3x.png", { content: iconOnTint("meditation") }),
  row("/assets/images/info-blue@3x.png", icon("information")),
  row("/images/arrow.png", icon("arrow-right")),
  row("/images/check-blue.png", icon("check")),
  row("/images/icon-document.png", icon("file-document")),
  row("/images/icon-whatsapp.png", icon("whatsapp", WHITE)),
  row("images/icon-myprivileges-blue.png", icon("gift")),
  row("images/img-overlay-zestra.jpg", scene("zestra")),
];

export const privilegesPictures: readonly Row[] = [...services, ...plans, ...singles, ...icons];
