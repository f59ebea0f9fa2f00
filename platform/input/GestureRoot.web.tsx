// The browser's gestures need no view around them.
import { Fragment } from "react";

export const GestureRoot = Fragment;
