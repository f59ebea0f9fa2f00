// People for the app's larger pictures, in flat shapes. Each stands in the middle of a canvas of 336 by 394.
import { CORAL, NAVY, WHITE } from "./colours";
import { box, disc, ellipse, placed, shape, strokes } from "./draw";

const SKIN = "#f7c9ae";
const SHADE = "#eeb594";
const CHEEK = "#f5b59d";
const MOUTH = "#b4533c";
const HAIR = "#23214f";

const CHIN = 83;
const LEGS =
  "M133 212H203C208 262 205 322 200 376H181C179 330 175 284 168 252C161 284 157 330 155 376H136C131 322 128 262 133 212Z";
const SHOE = "M-9 0H11C12 6 18 8 24 11C28 13 29 18 27 20H-10C-12 14 -11 6 -9 0Z";
const NECK = "M157 76H179V100C179 108 157 108 157 100Z";
const BODY =
  "M150 99C134 101 126 110 126 126L131 222C152 230 184 230 205 222L210 126C210 110 202 101 186 99C180 108 156 108 150 99Z";

/** The part behind the face, and the part over it. */
const hairs = {
  long: [
    "M168 14C144 14 134 32 135 54C136 70 134 80 130 90C146 94 190 94 206 90C202 80 200 70 201 54C202 32 192 14 168 14Z",
    "M143 52C150 50 166 44 172 32C176 42 186 50 194 52C194 32 184 22 168 22C152 22 142 32 143 52Z",
  ],
  short: [
    "M168 16C148 16 139 30 141 52L145 62H191L195 52C197 30 188 16 168 16Z",
    "M143 54C146 44 150 40 156 38C168 42 180 40 186 36C190 42 192 48 193 54C200 36 190 18 168 18C146 18 136 36 143 54Z",
  ],
} as const;

function headWith(hair: keyof typeof hairs, size: number): string {
  const [behind, over] = hairs[hair];
  const head =
    shape(behind, HAIR) +
    ellipse(168, 56, 23, 27, SKIN) +
    shape(over, HAIR) +
    disc(HAIR, 2.4, 159, 58) +
    disc(HAIR, 2.4, 177, 58) +
    disc(CHEEK, 4.5, 153, 66) +
    disc(CHEEK, 4.5, 183, 66) +
    strokes("M161 69Q168 76 175 69", MOUTH, 2.6);
  return placed(head, 168 * (1 - size), CHIN * (1 - size), size);
}

interface Arm {
  behind: string;
  /** What of it lies before the body. */
  before?: string;
}
type DrawArm = (sleeve: string) => Arm;

const hand = (x: number, y: number) => ellipse(x, y, 9, 11, SKIN);

// Left and right are those of the picture.
export const leftArm: DrawArm = (sleeve) => ({
  behind: hand(114, 224) + strokes("M140 122L118 168L115 206", sleeve, 24),
});
export const wavingLeftArm: DrawArm = (sleeve) => ({
  behind:
    strokes("M140 122L97 141L85 88", sleeve, 25) +
    strokes("M84 80L82 62", SKIN, 14) +
    ellipse(81, 58, 12, 13, SKIN) +
    strokes("M74 52L69 38M80 49L78 31M86 50L88 33M92 60L101 51", SKIN, 7.5),
});
export const rightArm: DrawArm = (sleeve) => ({
  behind: hand(222, 224) + strokes("M196 122L218 168L221 206", sleeve, 24),
});
export const rightArmWithPhone: DrawArm = (sleeve) => ({
  behind: strokes("M196 122L224 170", sleeve, 24),
  before:
    strokes("M224 170L196 179", sleeve, 24) +
    `<g transform="rotate(-14 176 168)">${box(162, 144, 28, 50, 5, NAVY)}${box(165, 148, 22, 42, 2, WHITE)}</g>` +
    strokes("M184 180L176 180", SKIN, 14),
});

interface Look {
  hair: keyof typeof hairs;
  /** The right sleeve is in the shade. */
  top: readonly [colour: string, shade: string];
  trousers: string;
  arms: readonly [left: DrawArm, right: DrawArm];
  /** Children have larger heads. */
  head?: number;
}

export function person({ hair, top: [colour, shade], trousers, arms, head = 1 }: Look): string {
  const [left, right] = [arms[0](colour), arms[1](shade)];
  const shoe = shape(SHOE, CORAL);
  return [
    shape(LEGS, trousers),
    placed(shoe, 190, 374),
    `<g transform="translate(146 374) scale(-1 1)">${shoe}</g>`,
    left.behind,
    right.behind,
    shape(NECK, SHADE),
    shape(BODY, colour),
    headWith(hair, head),
    left.before,
    right.before,
  ].join("");
}
