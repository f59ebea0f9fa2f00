import type { ContainerState } from "./types";

export const initialState: ContainerState = {
  loading: false,
  webLoading: false,
  loadEndOnce: false,
  canGoBack: false,
  goingBack: false,
  enableScroll: true,
  isPageMissing: false,
  webViewHeight: 0,
};
