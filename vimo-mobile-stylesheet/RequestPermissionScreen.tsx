import { memo } from "react";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { Col } from "./Col";
import { FullScreenOverlay, type FullScreenOverlayProps } from "./FullScreenOverlay";
import { lineLimit } from "./inner/lineLimit";
import { PermissionItem, type PermissionItemProps } from "./inner/PermissionItem";
import { Row } from "./Row";
import { VimoSpace } from "./VimoSpace";
import { VimoText } from "./VimoText";

interface RequestPermissionScreenProps extends Omit<FullScreenOverlayProps, "children"> {
  title?: string;
  description?: string;
  /** The reasons for the permission. */
  items?: readonly PermissionItemProps[];
}

/** Explains a permission before the system asks for it. */
export const RequestPermissionScreen = memo(function RequestPermissionScreen(props: RequestPermissionScreenProps) {
  const { title = "", description, items = [], ...overlay } = props;
  // The screen opens by itself. Without this, screen readers would only read a button that all such screens begin with.
  useAnnouncement(title);
  return (
    <FullScreenOverlay {...overlay}>
      <Row>
        <Col>
          <VimoText role="heading" name="SmallModuleTitle/LooseContent/Left/MineShaft" numberOfLines={lineLimit(1)}>
            {title}
          </VimoText>
        </Col>
        <Col style={VimoSpace.mt8}>
          <VimoText
            name="BodyTextS/short-paragraph-15em/Left/MineShaft"
            numberOfLines={items.length ? lineLimit(12) : undefined}
          >
            {description}
          </VimoText>
        </Col>
        {items.map((item) => (
          <Col key={item.title}>
            <PermissionItem {...item} />
          </Col>
        ))}
      </Row>
    </FullScreenOverlay>
  );
});
