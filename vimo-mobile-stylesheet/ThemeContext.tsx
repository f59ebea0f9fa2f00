// Hands a theme down a subtree. Without a provider that is the kit's own.
import { createContext, useContext } from "react";
import { VimoTheme } from "./VimoTheme";

const ThemeContext = createContext(VimoTheme);
export const ThemeProvider = ThemeContext.Provider;
export const useThemeContext = () => useContext(ThemeContext);
