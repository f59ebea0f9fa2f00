// Pull down to load again.
export { RefreshControl } from "react-native";
