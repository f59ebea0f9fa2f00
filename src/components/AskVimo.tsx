/*
 * Draws a small fixed picture from vector shapes, with no props, state or image file, so
 * `ChatPicture` can show it while another picture loads. Later shapes cover earlier ones: the blue
 * circle (radius 32.5) leaves a white ring 3 units wide.
 */
import Svg, { Circle, Path } from "react-native-svg";

/** Vimo, the mascot of the chat: a smiling speech bubble. */
export function AskVimo() {
  return (
    <Svg width={71} height={71} viewBox="0 0 71 71" aria-hidden>
      <Circle cx={35.5} cy={35.5} r={35.5} fill="#ffffff" />
      <Circle cx={35.5} cy={35.5} r={32.5} fill="#494df4" />
      <Path
        d="M35.500 18C24 18 16 25 16 34.500c0 5 2.300 9.300 6 12.300V55l7.500-4.600c1.900.4 3.900.6 6 .6C47 51 55 44 55 34.500S47 18 35.500 18z"
        fill="#ffffff"
      />
      <Circle cx={28} cy={32} r={2.6} fill="#00008f" />
      <Circle cx={43} cy={32} r={2.6} fill="#00008f" />
      <Path
        d="M27.500 38.500c2 3 4.800 4.500 8 4.500s6-1.500 8-4.500"
        fill="none"
        stroke="#00008f"
        strokeWidth={2.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
