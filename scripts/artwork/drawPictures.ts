// Draws the app's shared pictures, in a style that depends on the file name, and its logo, icon and avatars.
import { ACCENT, NAVY, TINT } from "./colours";
import { disc, drawIcon, type Icon, iconFor, libraryIcon, strokes } from "./draw";
import { iconTable } from "./icons";
import { pictureIcons, pictureNames } from "./pictures";

const withoutDisc = new Set(
  "smallDot pen refresh-empty steps-icon people-alt medical-service car luggage domestic-helper personal-accident home-insurance health investment saving".split(
    " ",
  ),
);
const tables = [pictureIcons, iconTable.functional, iconTable.policyservice, iconTable.healthservice];

function iconOf(file: string): Icon {
  const subject = file
    .toLowerCase()
    .replaceAll("_", "-")
    .replace(/-3x$/, "")
    .replace(/-lock(-100)?$/, "")
    .replace(/-100$/, "")
    .replace(/^(cic-active-|cic-|icon-|service-|ps-|mh-)/, "")
    .replace(/-(home|feature)$/, "");
  return iconFor(subject, tables);
}

const onDisc = (icon: Icon, color: string, ground: string) => disc(ground) + drawIcon(icon, color, 0.6);

const lock = libraryIcon("lock");
const locked = (icon: Icon) =>
  onDisc(icon, "#888888", "#f0f0f0") + disc("#ffffff", 4.6, 19.4, 19.4) + drawIcon(lock, "#888888", 0.32, 19.4, 19.4);

/** Returns the grey picture for customers who can't use the service. */
export const lockedPicture = (icon: string): string => locked(libraryIcon(icon));

/** Returns true for the profile's small icons that have a second picture, for pressed buttons. */
const hasActiveTwin = (file: string) =>
  file.startsWith("cic_") && pictureNames["images/"].includes(file.replace("cic_", "cic_active_"));

/** Returns the drawing for a file name of the shared pictures. */
export function drawSharedPicture(file: string): string {
  const icon = iconOf(file);
  if (/[-_]lock(_100)?$/.test(file)) return locked(icon);
  if (file.startsWith("cic_active_")) return drawIcon(icon, ACCENT);
  if (hasActiveTwin(file)) return drawIcon(icon, NAVY);
  if (file.endsWith("-pink")) return onDisc(icon, "#c91432", "#fde8ec");
  if (file.endsWith("_blue_circle")) return onDisc(icon, "#ffffff", ACCENT);
  if (file.endsWith("_white")) return drawIcon(icon, "#ffffff");
  if (file.startsWith("grey-")) return drawIcon(icon, "#767676");
  if (withoutDisc.has(file) || /^(icon[-_]|blue-)/.test(file)) return drawIcon(icon, ACCENT);
  return onDisc(icon, ACCENT, TINT);
}

/** Returns the logo "vimo by JOV" on a canvas of 159 by 25. */
export const logo = (color: string): string =>
  strokes(
    "M3 8l5 11.5L13 8M20 8v11.5M20 2.8v.1M27 19.5V8M27 13a4.8 4.8 0 0 1 9.6 0v6.5M36.6 13a4.8 4.8 0 0 1 9.6 0v6.5M64.5 13.7a5.8 5.8 0 1 1-11.6 0a5.8 5.8 0 1 1 11.6 0",
    color,
    3,
  ) +
  strokes("M75.500 6v13.500M83.500 15.500a4 4 0 1 1-8 0a4 4 0 1 1 8 0M88 11.500l4 8M96 11.500l-5.500 11", color, 1.8) +
  strokes(
    "M114 3v11.500a5 5 0 0 1-9.600 2M138 11.200a8.300 8.300 0 1 1-16.600 0a8.300 8.300 0 1 1 16.600 0M143 3l6.500 16.500L156 3",
    color,
    3,
  );

/** The first letter of the logo. It's small and central, since Android cuts the app's icon to a circle. */
export const appMark = strokes("M7.800 7.800l4.200 8.800L16.200 7.800", "#ffffff", 2.5);

export const appIcon = `<rect width="24" height="24" fill="#00008f"/>${appMark}`;

export const greetingBackground =
  '<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#e2f3eb"/><stop offset="1" stop-color="#ededfe"/></linearGradient></defs><rect width="24" height="24" fill="url(#g)"/>';

export const iconOnTint = (icon: string): string => onDisc(libraryIcon(icon), ACCENT, TINT);

export const avatar = (icon: string): string => disc(TINT) + drawIcon(libraryIcon(icon), ACCENT, 0.7);

/** Looks like the kit's illustrations, but fills a whole slide. */
export const illustration = (icon: string): string =>
  disc("#a5d8bf", 5.5, 18, 18) + disc(TINT, 11, 11.5, 11.5) + drawIcon(libraryIcon(icon), ACCENT, 0.5, 11.5, 11.5);
