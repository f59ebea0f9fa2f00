// Draws the app's pictures: the icons' paths, the pictures that the configuration names, and the animations. Runs after
// every install, and Git ignores its files. To add a picture, add a line to one of the tables in `scripts/artwork/`.
import { mkdir, rm, writeFile } from "node:fs/promises";
import path from "node:path";
import { drawIcon, encoded, endingOf, iconFor, libraryIcon, type Picture } from "./artwork/draw";
import {
  appIcon,
  appMark,
  avatar,
  drawSharedPicture,
  greetingBackground,
  iconOnTint,
  illustration,
  logo,
} from "./artwork/drawPictures";
import { greetings } from "./artwork/greetings";
import { hubPictures } from "./artwork/hub";
import { iconNames, iconTable } from "./artwork/icons";
import { otherFiles, pictureNames, serviceIcons, welcomeIcons } from "./artwork/pictures";
import { privilegesPictures } from "./artwork/privileges";
import { spinners } from "./artwork/spinners";
import { bonusPictures, trackerPictures } from "./artwork/tracker";
import { headerBackground, vimoWithGlasses } from "./artwork/vimo";

const root = path.join(__dirname, "..");
const KIT = "vimo-mobile-stylesheet/inner";
const SHARED = "src/utils/assets";
const LOGO = { width: 4 * 159, height: 4 * 25, canvas: "0 0 159 25" };

async function write(file: string, content: string | Buffer) {
  const target = path.join(root, file);
  await mkdir(path.dirname(target), { recursive: true });
  await writeFile(target, content);
}

async function writePictures(folder: string, pictures: Map<string, Picture>) {
  await rm(path.join(root, folder), { recursive: true, force: true });
  const all = [...pictures].map(async ([name, picture]) =>
    write(`${folder}/${name}.${endingOf(picture)}`, await encoded(picture)),
  );
  await Promise.all(all);
}

/** Returns the TypeScript code for a table of pictures. The app loads each picture on first use. */
const pictureTable = (files: [key: string, file: string][]) =>
  [
    'import type { ImageSourcePropType } from "react-native";',
    "export const pictures: [key: string, load: () => ImageSourcePropType][] = [",
    ...files.map(([key, file]) => `  [${JSON.stringify(key)}, () => require(${JSON.stringify(file)})],`),
    "];\n",
  ].join("\n");

function iconPathsCode(): string {
  const lines = Object.entries(iconNames).flatMap(([set, names]) =>
    names.map((name) => {
      const { path: drawn, scale } = iconFor(name, [iconTable[set as keyof typeof iconTable]]);
      return `  ${JSON.stringify(`${set}/${name}`)}: [${JSON.stringify(drawn)}, ${scale}],`;
    }),
  );
  return `export const iconPaths = {\n${lines.join("\n")}\n} as const satisfies Record<string, readonly [path: string, scale: number]>;\n`;
}

async function writeSharedPictures() {
  const keys = Object.entries(pictureNames).flatMap(([prefix, names]) =>
    names.map((name): [string, string] => [`${prefix}${name}.png`, otherFiles.get(prefix + name) ?? name]),
  );
  const pictures = new Map<string, Picture>(keys.map(([, file]) => [file, { content: drawSharedPicture(file) }]));
  pictures.set("greeting-slides/greeting-bg", { content: greetingBackground });
  pictures.set("navigation-bar", { content: headerBackground, width: 1125, height: 624, canvas: "0 0 375 208" });
  pictures.set("vimo-smile-glasses", { content: vimoWithGlasses, width: 408, height: 480, canvas: "0 0 102 120" });
  // The app's icon and splash screen, which `app.config.ts` names.
  pictures.set("app-icon", { content: appIcon, width: 1024, height: 1024 });
  pictures.set("app-mark", { content: appMark, width: 1024, height: 1024 });
  pictures.set("vimoby-jov-logo-blue-rgb", { content: logo("#494df4"), ...LOGO });
  pictures.set("icon-16-px-functional-cross-blue", { content: drawIcon(libraryIcon("close"), "#00008f") });
  pictures.set("icon-16-px-functional-arrow-blue", { content: drawIcon(libraryIcon("chevron-left"), "#00008f") });
  for (const [name, picture] of bonusPictures) pictures.set(name, picture);
  for (const [id, icon] of serviceIcons) pictures.set(`services/${id}`, { content: iconOnTint(icon) });
  await writePictures(`${SHARED}/images`, pictures);
  await write(
    `${SHARED}/pictures.generated.ts`,
    pictureTable(keys.map(([key, file]) => [key, `./images/${file}.png`])),
  );
  await write(
    `${SHARED}/servicePictures.generated.ts`,
    pictureTable([...serviceIcons.keys()].map((id) => [id, `./images/services/${id}.png`])),
  );
}

async function writeKitPictures() {
  const pictures = new Map<string, Picture>([
    ["logo-light", { content: logo("#ffffff"), ...LOGO }],
    ["logo-dark", { content: logo("#00008f"), ...LOGO }],
    ["male-avatar", { content: avatar("face-man") }],
    ["female-avatar", { content: avatar("face-woman") }],
    ["unisex-avatar", { content: avatar("account-circle") }],
    ["arrow-down-dark", { content: drawIcon(libraryIcon("menu-down"), "#333333") }],
  ]);
  await writePictures(`${KIT}/images`, pictures);
  await write(
    `${KIT}/pictures.generated.ts`,
    pictureTable([...pictures.keys()].map((name) => [name, `./images/${name}.png`])),
  );
}

/** The features that have a tab, and their icons. The tab bar colours these. */
const tabs = [
  ["vimo-home-revamp", "home", "home"],
  ["vimo-my-privileges", "icon-myprivileges", "gift"],
  ["sfmc-push", "tabicon-notification-grey", "bell"],
  ["vimo-customer-profile", "icon-myprofile-grey-mobile", "account"],
] as const;

const inboxPictures = [
  ["push-gra-small", { content: illustration("bell-ring") }],
  ["email-dark-circle", { content: avatar("email-outline") }],
] as const;

const partnerPictures = privilegesPictures.map(({ file, picture }) => [`images/${file}`, picture] as const);

/** Other pictures in the same folders as the tabs' icons, by feature. */
const besideTab = new Map<string, readonly (readonly [name: string, picture: Picture])[]>([
  ["sfmc-push", inboxPictures],
  ["vimo-my-privileges", partnerPictures],
]);

async function writeTabPictures() {
  const folders = tabs.map(([feature, name, icon]) => {
    const tab = [name, { content: drawIcon(libraryIcon(icon), "#000") }] as const;
    const pictures = new Map<string, Picture>([tab, ...(besideTab.get(feature) ?? [])]);
    return writePictures(`src/modules/${feature}/assets`, pictures);
  });
  await Promise.all(folders);
  const table = privilegesPictures.map(({ key, file, picture }): [string, string] => [
    key,
    `./images/${file}.${endingOf(picture)}`,
  ]);
  await write("src/modules/vimo-my-privileges/assets/pictures.generated.ts", pictureTable(table));
}

async function writeHubPictures() {
  const folder = "src/shared/partners/assets";
  await writePictures(folder, hubPictures);
  const files = [...hubPictures].map(([name, picture]): [string, string] => [
    `images/${name}.png`,
    `./${name}.${endingOf(picture)}`,
  ]);
  await write(`${folder}/pictures.generated.ts`, pictureTable(files));
}

/** The slides of the welcome screen. */
async function writeWelcomePictures() {
  const folder = "src/modules/vimo-login/assets";
  const names = [...welcomeIcons.keys()];
  await writePictures(
    folder,
    new Map([...welcomeIcons].map(([name, icon]) => [name, { content: illustration(icon) }])),
  );
  await write(
    `${folder}/slides.generated.ts`,
    pictureTable(names.map((name) => [`images/${name}.png`, `./${name}.png`])),
  );
}

async function writeTrackerPictures() {
  const folder = "src/modules/aktivo-onboarding/assets";
  await writePictures(`${folder}/images`, trackerPictures);
  const files = [...trackerPictures].map(([name, picture]): [string, string] => [
    `images/${name}.png`,
    `./images/${name}.${endingOf(picture)}`,
  ]);
  await write(`${folder}/pictures.generated.ts`, pictureTable(files));
}

async function writeAnimations() {
  for (const [name, record] of Object.entries(await spinners()))
    await write(`${KIT}/${name}.generated.json`, JSON.stringify(record));
  for (const [name, record] of Object.entries(await greetings()))
    await write(`${SHARED}/${name}.generated.json`, JSON.stringify(record));
}

void Promise.all([
  write(`${KIT}/iconPaths.generated.ts`, iconPathsCode()),
  writeSharedPictures(),
  writeKitPictures(),
  writeTabPictures(),
  writeHubPictures(),
  writeWelcomePictures(),
  writeTrackerPictures(),
  writeAnimations(),
]);
