import { JovText, type JovTextProps } from "@/vimo-mobile-stylesheet/app/JovText";
import { blockStyles } from "./blockStyles";

/** What stands over a part of the page. Screen readers go from one to the next. */
export const BlockTitle = ({ style = blockStyles.title, ...text }: JovTextProps) => (
  <JovText role="heading" aria-level={2} style={style} {...text} />
);
