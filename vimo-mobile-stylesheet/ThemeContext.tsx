// Passes a theme to all components below a provider. By default, it's `VimoTheme`.
import { createContext, useContext } from "react";
import { VimoTheme } from "./VimoTheme";

const ThemeContext = createContext(VimoTheme);
export const ThemeProvider = ThemeContext.Provider;
export const useThemeContext = () => useContext(ThemeContext);
