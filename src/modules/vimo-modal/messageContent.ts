// Reads the content of the action modal and the full-screen modal from their links.
import type { TextStyle } from "react-native";
import { isTrue, type ModalTexts, wholeNumber } from "@/src/shared/messages/modals/modalTexts";

export interface MessageButton {
  text: string;
  /** Names the button in analytics. */
  gaText?: string;
  deeplink?: string;
  /** The type of an action. The app only sends types from the configuration. */
  action?: string;
  isCallJourneyEnd: boolean;
}

export interface MessageContent {
  picture: { name: string; width: number; height: number };
  title: { text: string; style: TextStyle };
  subtitle: { text: string; style: TextStyle };
  /** The number or sign before each row, and the row's text. */
  bullets: [sign: string, text: string][];
  blueButton?: MessageButton;
  whiteButton?: MessageButton;
  whiteButtonBorderColor?: string;
}

const alignments = ["auto", "left", "right", "center", "justify"] as const;
const alignment = (value: string | undefined) => alignments.find((known) => known === value);

/** Returns undefined for a button without a text, which isn't shown. */
export function readButton(
  texts: ModalTexts,
  name: "blueButton" | "whiteButton" | "topRightButton",
): MessageButton | undefined {
  const text = texts[`${name}Text`];
  if (!text) return undefined;
  return {
    text,
    gaText: texts[`${name}GaText`],
    deeplink: texts[`${name}Deeplink`],
    action: texts[`${name}Action`],
    isCallJourneyEnd: isTrue(texts[`${name}IsCallJourneyEnd`]),
  };
}

function readPicture({ localImagePath = "", ...texts }: ModalTexts): MessageContent["picture"] {
  const [width, height] = [wholeNumber(texts.imageWidth), wholeNumber(texts.imageHeight)];
  return width && height ? { name: localImagePath, width, height } : { name: localImagePath, width: 247, height: 144 };
}

/** Splits "1. Call us" into "1. " and "Call us". */
function splitBullet(text: string): [string, string] {
  const space = text.indexOf(" ");
  return space < 0 ? ["", text] : [text.slice(0, space + 1), text.slice(space + 1)];
}

function readBullets(texts: ModalTexts): MessageContent["bullets"] {
  const last = Number(texts.numberOfBullets);
  return Object.entries(texts)
    .map(([key, text = ""]) => ({ position: Number(/^bullet([1-9]\d*)$/.exec(key)?.[1]), text }))
    .filter(({ position, text }) => position <= last && text)
    .sort((a, b) => a.position - b.position)
    .map(({ text }) => splitBullet(text));
}

export function readMessage(texts: ModalTexts): MessageContent {
  const textAlign = alignment(texts.titleAlignment);
  return {
    picture: readPicture(texts),
    title: {
      text: texts.titleBoldText ?? "",
      style: textAlign ? { textAlign, marginTop: wholeNumber(texts.titleMarginTop) } : {},
    },
    subtitle: {
      text: texts.subtitle ?? "",
      style: {
        textAlign: alignment(texts.subtitleAlignment),
        marginTop: wholeNumber(texts.subtitleMarginTop) ?? 16,
      },
    },
    bullets: readBullets(texts),
    blueButton: readButton(texts, "blueButton"),
    whiteButton: readButton(texts, "whiteButton"),
    whiteButtonBorderColor: texts.whiteButtonBorderColor,
  };
}
