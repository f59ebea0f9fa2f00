import { JovTouchableOpacity, type JovTouchableOpacityProps } from "../app/jovTouchables";

/** The touchable of the UI kit's small controls. Every press counts, even right after another one. */
export const PlainTouchable = (props: JovTouchableOpacityProps) => <JovTouchableOpacity {...props} debounceDisabled />;
