// Asks for the terms while the customer unlocks the app. It draws nothing.
import { useEffect, useRef } from "react";
import { useDispatch, useSelector } from "react-redux";
import { showModal } from "@/framework/navigation/navigationService";
import { localAuthComponentRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { isInView } from "@/framework/system/navigationSelectors";
import { fetchTncStateRequest } from "../actions/featuresActions";
import { definition } from "../definition";
import { tncScreenBinding } from "../screens/tncScreen";
import { getTncStateFetchTime } from "../selectors";
import { getIsActionRequired } from "../termsRules";

interface Props {
  /** Tells the screen around it that a section has reported. */
  didUpdate?(): void;
}

/**
 * Decides each time the screen draws it again, never at first. What the device knows is enough to let the customer
 * pass. To ask him for anything takes a fresh record: he may have accepted elsewhere.
 */
export function TncSection({ didUpdate }: Props) {
  const dispatch = useDispatch();
  const isRequired = useSelector(getIsActionRequired);
  const fetchTime = useSelector(getTncStateFetchTime);
  const stage = useRef<"first" | "deciding" | "asked">("first");
  const staleTime = useRef<string>(undefined);

  useEffect(() => {
    if (stage.current === "first") {
      stage.current = "deciding";
      if (!isRequired) return;
      staleTime.current = fetchTime;
      dispatch(fetchTncStateRequest());
      return;
    }
    if (stage.current === "asked" || fetchTime === staleTime.current) return;
    if (isRequired) {
      // They are open still when the network was gone for a moment: all screens begin anew then.
      if (isInView(store.getState(), tncScreenBinding.screenId)) return;
      stage.current = "asked";
      showModal(tncScreenBinding);
      return;
    }
    localAuthComponentRegistry.updateComponentState(definition.moduleName, "LOADED");
    didUpdate?.();
  });

  return null;
}
TncSection.displayName = "TncSection";
