/*
 * Draws a titled card whose services stand in a grid, each with an icon, a label and perhaps a red
 * dot. `ServiceCard` arranges the cells and `Service` draws one of them. Neither keeps state, and
 * a press goes straight to the service's own callback. The card's props extend the group's, so a
 * whole `ServiceGroup` can be spread into them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { accessibleLabel } from "./inner/accessibleLabel";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import { VimoCard } from "./VimoCard";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoTheme } from "./VimoTheme";

interface ServiceItem {
  /**
   * Forms the React key together with `iconKey`, so two services of a card must differ in at least
   * one of them.
   */
  label: string;
  iconKey?: VimoIconProps["iconKey"];
  onPress?: () => void;
  /** Marks a new service. */
  redDot?: boolean;
}

export interface ServiceGroup {
  title: string;
  services: readonly ServiceItem[];
}

/**
 * `Partial` makes the title optional; `services` is then declared again to stay required.
 */
interface ServiceCardProps extends Partial<ServiceGroup> {
  services: readonly ServiceItem[];
  style?: StyleProp<ViewStyle>;
}

/**
 * The dot is purely visual, so a new service also gets a spoken label that is built from its text.
 */
const Service = ({ label, iconKey, onPress, redDot }: ServiceItem) => (
  <PlainTouchable
    testID={`${VimoTestId.BUTTON_GOTO}-service-card-item-${label}`}
    aria-label={redDot ? accessibleLabel("UI_SPOKEN_NEW", label) : undefined}
    onPress={onPress}
    style={styles.service}
  >
    <VimoIcon iconKey={iconKey} width={32} height={32} />
    <CappedText name="BodyTextS/normal-12em/Left/MineShaft" numberOfLines={2} wrapperStyle={styles.label}>
      {label}
    </CappedText>
    {redDot && <View style={styles.dot} />}
  </PlainTouchable>
);

/** A card with a group of services, in two columns. */
export function ServiceCard({ title, services, style }: ServiceCardProps) {
  return (
    <VimoCard style={style}>
      <CappedText role="heading" name="Title_L/ComplexContent/Left/MineShaft">
        {title}
      </CappedText>
      <View style={styles.services}>
        {services.map((service) => (
          <Service key={`${service.iconKey} ${service.label}`} {...service} />
        ))}
      </View>
    </VimoCard>
  );
}

/**
 * Two cells of 50% fill a line exactly, so five services take three lines. A column gap or side
 * margins on the cells would exceed 100% and leave a single column. The dot is positioned
 * absolutely and therefore doesn't move the icon.
 */
const styles = StyleSheet.create({
  services: { flexDirection: "row", flexWrap: "wrap", marginTop: 16 },
  service: { flexDirection: "row", alignItems: "center", width: "50%", minHeight: 40, paddingVertical: 3 },
  label: { flex: 1, marginLeft: 4, marginRight: 8 },
  dot: {
    position: "absolute",
    top: 0,
    left: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: VimoTheme["jov-red"],
  },
});
