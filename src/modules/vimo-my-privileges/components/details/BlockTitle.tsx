import { JovText, type JovTextProps } from "@/vimo-mobile-stylesheet/app/JovText";
import { blockStyles } from "./blockStyles";

/** The heading of a part of the page. Screen reader users can jump from one heading to the next. */
export const BlockTitle = ({ style = blockStyles.title, ...text }: JovTextProps) => (
  <JovText role="heading" aria-level={2} style={style} {...text} />
);
