// The common parts of the cards for events, campaigns and products. Texts above a fixed length are cut off without an
// ellipsis.
import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { styles as palette } from "../styles";
import { VimoText, type VimoTextProps } from "../VimoText";
import { maxCardWidth } from "./maxCardWidth";
import { PlainTouchable } from "./PlainTouchable";
import { strongShadow } from "./strongShadow";

/** The props of all three cards. */
export interface EventCardContent extends EventContent {
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

interface EventContent {
  src?: ImageSourcePropType;
  title?: string;
  subtitle?: string;
  /** A word or two in the accent colour, such as "-20%". */
  keyHighlight?: string;
  /**
   * Days and times are two separate pairs. `EventPicture` leaves out a pair if either half is
   * missing or empty.
   */
  startDay?: string;
  endDay?: string;
  startTime?: string;
  endTime?: string;
  languageText?: string;
  noticeText?: string;
  noticeIcon?: ImageSourcePropType;
}

const { mineShaft, indigo, gray, white } = palette.colors;

/**
 * `satisfies` checks the entries as text styles but keeps their keys, so `look` accepts just these
 * names. Most line heights are 1.2 times the font size, such as 14 × 1.2 = 16.8. `highlight` has
 * 14.4 instead, the line height of the subtitle beside it.
 */
const looks = {
  title: { fontSize: 14, lineHeight: 16.8, color: mineShaft },
  subtitle: { fontSize: 12, lineHeight: 14.4, color: mineShaft },
  highlight: { fontSize: 14, lineHeight: 14.4, color: indigo[300] },
  largeHighlight: { fontSize: 16, lineHeight: 19.2, color: indigo[300] },
  notice: { fontSize: 12, lineHeight: 14.4, color: "#f07662" },
  range: { fontSize: 14, lineHeight: 16.8, color: gray[700] },
  overPicture: { fontSize: 14, lineHeight: 21, color: white },
} satisfies Record<string, TextStyle>;

interface EventCardProps {
  /**
   * Comes after the card's own style and can replace its background or shadow, but before
   * `maxWidth`, which it can't override.
   */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children: ReactNode;
}

/** The white card, which is a single button. */
export const EventCard = ({ style, onPress, children }: EventCardProps) => (
  <PlainTouchable onPress={onPress} style={[styles.card, style, { maxWidth: maxCardWidth() }]}>
    {children}
  </PlainTouchable>
);

/**
 * The children are narrowed to a plain string, because the text is cut by its characters.
 */
interface EventTextProps extends Omit<VimoTextProps, "children"> {
  look?: keyof typeof looks;
  children?: string;
  /** The maximum number of characters. */
  limit?: number;
}

/**
 * An empty text draws nothing at all, so its wrapper's margins leave no gap. Without a `limit`,
 * `slice` keeps the whole text; with 8, "-20% today" becomes "-20% tod". The caller's `fontStyle`
 * comes last and wins over the look.
 */
export function EventText({ look, children = "", limit, fontStyle, ...rest }: EventTextProps) {
  if (!children) return null;
  return (
    <VimoText {...rest} fontStyle={[look && looks[look], fontStyle]}>
      {children.slice(0, limit)}
    </VimoText>
  );
}

/**
 * A missing half would leave a dangling dash, as in "Mon - ", so `EventPicture` calls this only
 * when both are there.
 */
export const formatRange = (start = "", end = "") => `${start} - ${end}`;

interface EventPictureProps extends Pick<EventContent, "src" | "startDay" | "endDay" | "startTime" | "endTime"> {
  children?: ReactNode;
}

/** The picture in 16:9, with the days and times in a bar at the bottom. */
export function EventPicture({ src, startDay, endDay, startTime, endTime, children }: EventPictureProps) {
  // Holds an empty or undefined value if a half is missing. `EventText` then draws nothing, so the
  // bar can show the times alone.
  const days = startDay && endDay && formatRange(startDay, endDay);
  const times = startTime && endTime && formatRange(startTime, endTime);
  return (
    <View style={styles.picture}>
      {src ? <Image source={src} style={StyleSheet.absoluteFill} accessible={false} /> : null}
      {children}
      {days || times ? (
        <View style={styles.dateBar}>
          <EventText look="overPicture" maxFontSizeMultiplier={1.2}>
            {days}
          </EventText>
          <EventText look="overPicture" maxFontSizeMultiplier={1.2} wrapperStyle={styles.times}>
            {times}
          </EventText>
        </View>
      ) : null}
    </View>
  );
}

/** The subtitle and the highlight side by side, and the title below them. */
export const EventHeader = ({ title, subtitle, keyHighlight }: EventContent) => (
  <View>
    <View style={styles.apart}>
      <EventText look="subtitle" limit={30} wrapperStyle={styles.shrinking}>
        {subtitle}
      </EventText>
      <EventText look="highlight" bold limit={8} wrapperStyle={styles.end}>
        {keyHighlight}
      </EventText>
    </View>
    <EventText look="title" bold limit={85} wrapperStyle={styles.title}>
      {title}
    </EventText>
  </View>
);

/**
 * `EventFooter` uses this same test, so a caller can find out beforehand whether the footer would
 * draw anything. `Boolean` turns the text or image source into a plain true or false.
 */
export const hasFooter = ({ languageText, noticeText, noticeIcon }: EventContent) =>
  Boolean(languageText || noticeText || noticeIcon);

/**
 * The outer view is drawn even without a text and an icon, so the caller has to check first if it
 * wants no empty box.
 */
export const EventNotice = ({ noticeText, noticeIcon, gap }: EventContent & { gap: number }) => (
  <View style={[styles.notice, { gap }]}>
    {noticeIcon ? <Image source={noticeIcon} style={styles.icon} accessible={false} /> : null}
    <EventText look="notice" limit={20} wrapperStyle={styles.shrinking}>
      {noticeText}
    </EventText>
  </View>
);

/** The language on the left, and the notice on the right. */
export function EventFooter(event: EventContent) {
  // Without this check, an event with no footer details would still get an empty row.
  if (!hasFooter(event)) return null;
  return (
    <View style={styles.apart}>
      <EventText look="notice" wrapperStyle={styles.shrinking}>
        {event.languageText}
      </EventText>
      <EventNotice {...event} gap={4} />
    </View>
  );
}

/**
 * In `picture`, the image is positioned absolutely and takes no space, so `flex-end` moves the
 * date bar to the bottom; a width of 320 gives a height of 180. Rows with `apart` wrap when both
 * sides don't fit. `space-between` would put a lone or wrapped item on the left, so the automatic
 * left margins of `end`, `times` and `notice` keep those on the right.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: white, ...strongShadow },
  picture: { width: "100%", aspectRatio: 16 / 9, justifyContent: "flex-end" },
  dateBar: {
    flexDirection: "row",
    alignItems: "center",
    height: 32,
    paddingHorizontal: 16,
    backgroundColor: "rgba(95, 95, 95, 0.6)",
  },
  times: { marginLeft: "auto" },
  apart: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: 8, rowGap: 4 },
  shrinking: { flexShrink: 1 },
  end: { marginLeft: "auto" },
  title: { marginTop: 4 },
  notice: { flexDirection: "row", alignItems: "center", flexShrink: 1, marginLeft: "auto" },
  icon: { width: 16, height: 16 },
});
