// Style sheets whose values may contain variables. A sheet may also define its own variables, and contain blocks for
// one system or for wide windows:
//
//   StyleSheet.create({
//     $side: "$unit * 2.5",
//     title: { color: "$textColor", height: "$side" },
//     "@media android": { title: { marginTop: 4 } },
//   });
//
// Sheets are created while modules load, so the variables are computed when they're first used.
import { type ImageStyle, StyleSheet as Native, type TextStyle, type ViewStyle } from "react-native";
import { os, type Size, windowSize } from "@/platform/device/os";
import { type StyleVariables, styleVariables } from "./styleVariables";

/** The most that the system's font size may enlarge the app's own texts. */
export const maxFontSizeMultiplier = 1.2;

type AnyStyle = ViewStyle & TextStyle & Omit<ImageStyle, keyof TextStyle>;
type Variable = `$${string}`;
/** A variable, or a calculation with a variable and a number: "$unit * 2.5". */
type Reference<Name extends string = string & keyof StyleVariables> =
  Name | `${Name} ${"-" | "+" | "*" | "/"} ${number}`;
type MediaBlock = `@media ${string}`;

/**
 * Checks a written style: only known properties and variables compile. `Own` are the variables that the sheet defines
 * itself.
 */
type StyleSource<Written, Own extends string> = {
  [K in keyof Written]: K extends keyof AnyStyle
    ? Written[K] extends Variable
      ? Reference | Reference<Own>
      : AnyStyle[K]
    : never;
};
type SheetSource<S, Own extends string = Extract<keyof S, Variable>> = {
  [Name in keyof S]: Name extends Variable
    ? string | number
    : Name extends MediaBlock
      ? { [Inner in keyof S[Name]]: StyleSource<S[Name][Inner], Own> }
      : StyleSource<S[Name], Own>;
};

type Value<K, V> = V extends Variable ? (K extends keyof AnyStyle ? AnyStyle[K] : never) : V;
type Sheet<S> = {
  [Name in keyof S as Name extends Variable | MediaBlock ? never : Name]: {
    [K in keyof S[Name]]: Value<K, S[Name][K]>;
  };
};

type Variables = Record<string, unknown>;
type Styles = Record<string, Record<string, unknown>>;

let variables: StyleVariables | undefined;
const sheets: { source: Styles; styles: Styles }[] = [];

/**
 * Returns the size of the window in portrait, the app's only orientation. The phone may be in landscape when the app
 * opens.
 */
function uprightWindow(): Size {
  const { width, height } = windowSize();
  return { width: Math.min(width, height), height: Math.max(width, height) };
}

/** Computes the variables from the window, once per run. Rotating the phone doesn't change them. */
export function buildStyleVariables(): StyleVariables {
  variables ??= styleVariables(uprightWindow());
  return variables;
}

/** For tests that change the simulated phone: computes all styles again, in the objects that components already use. */
export function rebuildStyleVariables(): void {
  variables = undefined;
  for (const { source, styles } of sheets) fill(styles, source);
}

const EXPRESSION = /^(\$\w+)(?: *([-+*/]) *([\d.]+))?$/;

function compute(text: string, known: Variables): unknown {
  const [, name = "", operator, operand] = EXPRESSION.exec(text) ?? [];
  if (!Object.hasOwn(known, name)) throw new Error(`No style variable for "${text}"`);
  const value = known[name];
  if (!operator) return value;
  const [a, b] = [Number(value), Number(operand)];
  return operator === "*" ? a * b : operator === "/" ? a / b : operator === "+" ? a + b : a - b;
}

function resolve(value: unknown, known: Variables): unknown {
  if (typeof value === "string") return value.startsWith("$") ? compute(value, known) : value;
  if (Array.isArray(value)) return value.map((item) => resolve(item, known));
  if (typeof value !== "object" || value === null || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, resolve(item, known)]));
}

function applies(media: string): boolean {
  const width = /\(min-width *: *(\d+)px\)/.exec(media)?.[1];
  return width ? buildStyleVariables().$deviceWdith >= Number(width) : media === `@media ${os()}`;
}

function fill(styles: Styles, source: Styles): void {
  const known: Variables = { ...buildStyleVariables() };
  for (const [name, style] of Object.entries(source)) {
    if (name.startsWith("$")) known[name] = resolve(style, known);
  }
  const addLayer = (layer: Styles) => {
    for (const [name, style] of Object.entries(layer)) {
      if (name.startsWith("$") || name.startsWith("@")) continue;
      styles[name] = Object.assign(styles[name] ?? {}, resolve(style, known));
    }
  };
  for (const style of Object.values(styles)) for (const key of Object.keys(style)) delete style[key];
  addLayer(source);
  for (const [name, block] of Object.entries(source)) {
    if (name.startsWith("@") && applies(name)) addLayer(block as Styles);
  }
}

/** Returns plain objects, which components may merge. */
function create<S extends SheetSource<S>>(source: S): Sheet<S> {
  const sheet = { source: source as unknown as Styles, styles: {} };
  fill(sheet.styles, sheet.source);
  sheets.push(sheet);
  return sheet.styles as Sheet<S>;
}

/** Returns the value of a variable, for use outside of style sheets. */
const value = <Name extends keyof StyleVariables>(name: Name): StyleVariables[Name] => buildStyleVariables()[name];

export const StyleSheet = {
  create,
  value,
  hairlineWidth: Native.hairlineWidth,
  absoluteFill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
} as const;
