// The pictures of the partners' hub. Each partner has an icon, a grey icon for customers who can't use the service, and
// a large picture for its page.
import { ACCENT, ACCENT_SHADE, CORAL, CORAL_SHADE, LEAF, NAVY } from "./colours";
import { disc, drawIcon, ellipse, libraryIcon, type Picture, placed } from "./draw";
import { iconOnTint, lockedPicture } from "./drawPictures";
import { leftArm, person, rightArm, rightArmWithPhone, wavingLeftArm } from "./people";
import { drawScene, SCENE_SIZE, type Scene } from "./scenes";
import { parseTable } from "./splitWords";

/** For each partner: the icon, then the place and the two people in the large picture. */
const partners = parseTable(`
  moodgym=weight-lifter:studio:brother:woman oxford-vr=safety-goggles:home:doctor:man
  stress-care=meditation:park:sister:woman mental-health-guru=school:home:man:sister
  smiling-mind=emoticon-happy:park:mother:girl theratalk=forum:home:physician:man
  cdp=heart-pulse:clinic:doctor:grandfather meditation=headphones:bedroom:woman:man
  storytaler=book-open-variant:bedroom:mother:girl
`);

/** The page only shows the middle of the scene. */
const LARGE = { width: 777, height: 600, canvas: "42 0 259 200", isScene: SCENE_SIZE.isScene };

function picturesOf([name, description]: [string, string], index: number): [string, Picture][] {
  const [icon = "", place, first, second] = description.split(":");
  const scene = { place, people: [first, second], icon, light: index, isOther: false } as unknown as Scene;
  return [
    [`mh-${name}-icon`, { content: iconOnTint(icon) }],
    [`mh-${name}-lock`, { content: lockedPicture(icon) }],
    [`mh-${name}-picture`, { ...LARGE, content: drawScene(index % 2 === 0 ? "alone" : "advice", scene) }],
  ];
}

const bannerBackground =
  '<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#dff1ea"/><stop offset="1" stop-color="#e4e3fd"/></linearGradient></defs>' +
  '<rect width="390" height="300" fill="url(#g)"/>' +
  disc("#ffffff66", 74, 330, 30) +
  disc("#ffffff55", 46, 30, 96) +
  ellipse(195, 330, 300, 90, "#ffffff59");

/** Three friends on a lawn, from head to toe. */
const friends =
  disc("#ffffffb3", 94, 200, 96) +
  ellipse(200, 187, 124, 11, "#9fd3ba") +
  placed(person({ hair: "long", top: [CORAL, CORAL_SHADE], trousers: NAVY, arms: [leftArm, rightArm] }), 54, 14, 0.44) +
  placed(person({ hair: "short", top: [LEAF, "#4b9a7a"], trousers: NAVY, arms: [leftArm, rightArm] }), 200, 14, 0.44) +
  placed(
    person({ hair: "bob", top: [ACCENT, ACCENT_SHADE], trousers: NAVY, arms: [wavingLeftArm, rightArmWithPhone] }),
    121,
    4,
    0.47,
  );

/** The pictures by their names in the settings, without "images/" and ".png". */
export const hubPictures = new Map<string, Picture>([
  ["ehub-banner-bg", { content: bannerBackground, width: 780, height: 600, canvas: "0 0 390 300", isScene: true }],
  ["ehub-banner", { content: friends, width: 800, height: 400, canvas: "0 0 400 200" }],
  ["ehub-arrow", { content: drawIcon(libraryIcon("chevron-down*1.4"), ACCENT), width: 64, height: 64 }],
  ...[...partners].flatMap(picturesOf),
]);
