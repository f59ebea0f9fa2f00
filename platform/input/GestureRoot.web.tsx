// Gestures in browsers need no surrounding view.
import { Fragment } from "react";

export const GestureRoot = Fragment;
