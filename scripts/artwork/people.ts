// Draws people for the app's larger pictures, in flat shapes. Each stands in the middle of a canvas of 336 by 394.
import { ACCENT, CORAL, NAVY, WHITE } from "./colours";
import { box, disc, ellipse, placed, shape, strokes } from "./draw";

const SKIN = "#f7c9ae";
const SHADE = "#eeb594";
const CHEEK = "#f5b59d";
const MOUTH_COLOUR = "#b4533c";
const HAIR = "#23214f";
const GREY = "#b9bccb";

const CHIN = 83;
const LEGS =
  "M133 212H203C208 262 205 322 200 376H181C179 330 175 284 168 252C161 284 157 330 155 376H136C131 322 128 262 133 212Z";
const SHOE = "M-9 0H11C12 6 18 8 24 11C28 13 29 18 27 20H-10C-12 14 -11 6 -9 0Z";
const NECK = "M157 76H179V100C179 108 157 108 157 100Z";
const BODY =
  "M150 99C134 101 126 110 126 126L131 222C152 230 184 230 205 222L210 126C210 110 202 101 186 99C180 108 156 108 150 99Z";

/** For each hairstyle, the part behind the face and the part over it. */
const hairstyles = {
  long: [
    "M168 14C144 14 134 32 135 54C136 70 134 80 130 90C146 94 190 94 206 90C202 80 200 70 201 54C202 32 192 14 168 14Z",
    "M143 52C150 50 166 44 172 32C176 42 186 50 194 52C194 32 184 22 168 22C152 22 142 32 143 52Z",
  ],
  short: [
    "M168 16C148 16 139 30 141 52L145 62H191L195 52C197 30 188 16 168 16Z",
    "M143 54C146 44 150 40 156 38C168 42 180 40 186 36C190 42 192 48 193 54C200 36 190 18 168 18C146 18 136 36 143 54Z",
  ],
  bun: [
    "M168 -8A13 13 0 1 0 168.1 -8ZM168 14C146 14 137 32 139 54L145 66H191L197 54C199 32 190 14 168 14Z",
    "M143 54C148 42 160 36 168 34C176 36 188 42 193 54C198 30 186 16 168 16C150 16 138 30 143 54Z",
  ],
  bob: [
    "M168 12C142 12 132 34 134 58C134 70 132 76 134 84C146 88 190 88 202 84C204 76 202 70 202 58C204 34 194 12 168 12Z",
    "M143 56C144 46 146 42 148 40H188C190 42 192 46 193 56C198 32 188 16 168 16C148 16 138 32 143 56Z",
  ],
} as const;

function headWith(hair: keyof typeof hairstyles, size: number, hairColour: string): string {
  const [behind, over] = hairstyles[hair];
  const head =
    shape(behind, hairColour) +
    ellipse(168, 56, 23, 27, SKIN) +
    shape(over, hairColour) +
    disc(HAIR, 2.4, 159, 58) +
    disc(HAIR, 2.4, 177, 58) +
    disc(CHEEK, 4.5, 153, 66) +
    disc(CHEEK, 4.5, 183, 66) +
    strokes("M161 69Q168 76 175 69", MOUTH_COLOUR, 2.6);
  return placed(head, 168 * (1 - size), CHIN * (1 - size), size);
}

interface Arm {
  behind: string;
  /** The part of the arm in front of the body. */
  before?: string;
}
type DrawArm = (sleeve: string) => Arm;

const hand = (x: number, y: number) => ellipse(x, y, 9, 11, SKIN);

// "Left" and "right" are as seen in the picture.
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

/** Draws both hands in front of the body, with something between them. */
export const holdingArms = (held: string): readonly [DrawArm, DrawArm] => [
  (sleeve) => ({
    behind: strokes("M140 122L116 166", sleeve, 24),
    before: held + strokes("M116 166L134 180", sleeve, 22) + disc(SKIN, 10, 143, 184),
  }),
  (sleeve) => ({
    behind: strokes("M196 122L220 166", sleeve, 24),
    before: strokes("M220 166L202 180", sleeve, 22) + disc(SKIN, 10, 193, 184),
  }),
];

/** Draws the details of a doctor's or nurse's coat over the body: shirt, seams and stethoscope. */
export const coatWith = (shirt: string, seam: string): string =>
  shape("M150 99C156 108 180 108 186 99L168 146Z", shirt) +
  strokes("M168 146V226M143 136L146 226M193 136L190 226", seam, 2.4) +
  strokes("M152 102C148 132 152 150 160 156M184 102C188 132 184 150 176 156", NAVY, 3.2) +
  disc(ACCENT, 5.5, 161, 160);

export interface Look {
  hair: keyof typeof hairstyles;
  isOld?: boolean;
  /** The shade is for the right sleeve. */
  top: readonly [colour: string, shade: string];
  trousers: string;
  arms: readonly [left: DrawArm, right: DrawArm];
  /** The size of the head. Children have larger ones. */
  head?: number;
  /** Drawn over the clothes, and under the parts of the arms in front of the body. */
  worn?: string;
}

export function person({ hair, top: [colour, shade], trousers, arms, head = 1, worn = "", isOld }: Look): string {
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
    worn,
    headWith(hair, head, isOld ? GREY : HAIR),
    left.before,
    right.before,
  ].join("");
}
