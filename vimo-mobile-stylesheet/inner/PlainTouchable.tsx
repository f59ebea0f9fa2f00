import { JovTouchableOpacity, type JovTouchableOpacityProps } from "../app/jovTouchables";

/** What the kit's small controls are pressed by: every press counts. */
export const PlainTouchable = (props: JovTouchableOpacityProps) => <JovTouchableOpacity {...props} debounceDisabled />;
