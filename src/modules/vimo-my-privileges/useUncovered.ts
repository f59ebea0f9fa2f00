import { useEffect, useRef } from "react";
import { useDispatch } from "react-redux";
import { PAGE_LOADED } from "@/framework/actionTypes";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { on } from "@/platform/navigation/navigation";

/**
 * A press covers the page until it comes into view again. Under an overlay it never left: there the overlay's end
 * uncovers it.
 */
export function useUncovered(componentId: string): void {
  const dispatch = useDispatch();
  const isInView = useRef(false);
  useScreenEvents(componentId, {
    componentDidAppear: () => {
      isInView.current = true;
    },
    componentDidDisappear: () => {
      isInView.current = false;
    },
  });
  useEffect(
    () =>
      on("componentDidDisappear", (gone) => {
        if (isInView.current && gone.componentId !== componentId) dispatch({ type: PAGE_LOADED });
      }),
    [componentId, dispatch],
  );
}
