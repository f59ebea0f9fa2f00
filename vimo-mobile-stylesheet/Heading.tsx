import { memo } from "react";
import { styles } from "./styles";
import { VimoText, type VimoTextProps } from "./VimoText";

const face = { color: styles.colors.text.normal, fontFamily: styles.fontFamilies.SourceSansPro[600] };

/** A semibold text. Its font size always comes from `size`, never from `fontStyle`. */
export const Heading = memo(function Heading({ size, fontStyle, ...rest }: VimoTextProps) {
  const fontSize = styles.fontSizes[size || "bodySmall"];
  return <VimoText {...rest} fontStyle={[face, fontStyle, { fontSize }]} />;
});
