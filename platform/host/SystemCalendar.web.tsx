import { type CSSProperties, useEffect, useLayoutEffect, useReducer, useRef } from "react";
import type { SystemCalendarProps } from "./SystemCalendar";

const HEIGHT = 188;
const ROW = 36;
/** The space above the first row and below the last one, so that both can reach the middle. */
const ROOM = (HEIGHT - ROW) / 2;

const wheels: CSSProperties = { display: "flex", width: "100%", maxWidth: 360, height: HEIGHT };
const wheel: CSSProperties = {
  flex: 1,
  padding: `${ROOM}px 0`,
  overflow: "auto",
  border: 0,
  outline: "none",
  background: "none",
  cursor: "pointer",
  scrollbarWidth: "none",
};
const row: CSSProperties = {
  boxSizing: "border-box",
  height: ROW,
  padding: "6px 4px",
  textAlign: "center",
  fontSize: 20,
  fontFamily: "SourceSansPro-Regular",
};

const parts = { day: "numeric", month: "long", year: "numeric" } as const;
type Part = keyof typeof parts;
const isPart = (name: string): name is Part => Object.hasOwn(parts, name);

/** The number of years before and after the chosen one. Applies if the caller sets no limit. */
const REACH = 100;

const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

const changed = (date: Record<Part, number>, part: Part, choice: number): typeof date => ({ ...date, [part]: choice });

/** After this time without a scroll event, a wheel has stopped. */
const STILL_MS = 150;

interface WheelProps {
  label: string | undefined;
  chosen: number;
  choices: readonly { choice: number; text: string }[];
  onTurn(choice: number): void;
}

/** A wheel for one part of the date. The row in the middle is the chosen one. */
function Wheel({ label, chosen, choices, onTurn }: WheelProps) {
  const list = useRef<HTMLSelectElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);

  // Runs after each render. If the wheel has stopped at a date that can't be chosen, this moves it back.
  useLayoutEffect(() => {
    if (list.current) list.current.scrollTop = list.current.selectedIndex * ROW;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const rest = () => {
    const middle = choices[Math.round((list.current?.scrollTop ?? 0) / ROW)];
    if (middle && middle.choice !== chosen) onTurn(middle.choice);
    drawAgain();
  };
  const wait = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(rest, STILL_MS);
  };
  return (
    <select
      ref={list}
      size={5}
      aria-label={label}
      value={chosen}
      onChange={({ target }) => onTurn(Number(target.value))}
      onScroll={wait}
      style={wheel}
    >
      {choices.map(({ choice, text }) => (
        <option key={choice} value={choice} style={row}>
          {text}
        </option>
      ))}
    </select>
  );
}

/** One wheel for each part of the date, in the order of the app's language. */
export function SystemCalendar({ value, min, max, onChange }: SystemCalendarProps) {
  const locale = document.documentElement.lang.startsWith("zh") ? "zh-HK" : "en-GB";
  const chosen = { day: value.getDate(), month: value.getMonth(), year: value.getFullYear() };
  const choices = {
    day: from(1, daysIn(chosen.year, chosen.month)),
    month: from(0, 11),
    year: from(min?.getFullYear() ?? chosen.year - REACH, max?.getFullYear() ?? chosen.year + REACH),
  };
  const textOf = (part: Part, choice: number) => {
    const { day, month, year } = changed({ ...chosen, day: 1 }, part, choice);
    return new Intl.DateTimeFormat(locale, { [part]: parts[part] }).format(new Date(year, month, day));
  };
  const turn = (part: Part, choice: number) => {
    const { day, month, year } = changed(chosen, part, choice);
    const date = new Date(year, month, Math.min(day, daysIn(year, month)));
    if (min && date < min) onChange(min);
    else onChange(max && date > max ? max : date);
  };
  const order = new Intl.DateTimeFormat(locale, parts).formatToParts(value).map(({ type }) => type);
  return (
    <div style={wheels}>
      {order.filter(isPart).map((part) => (
        <Wheel
          key={part}
          label={new Intl.DisplayNames(locale, { type: "dateTimeField" }).of(part)}
          chosen={chosen[part]}
          choices={choices[part].map((choice) => ({ choice, text: textOf(part, choice) }))}
          onTurn={(choice) => turn(part, choice)}
        />
      ))}
    </div>
  );
}
