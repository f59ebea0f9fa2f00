import { useEffect, useRef } from "react";
import { useDispatch } from "react-redux";
import { actionRegistry } from "@/framework/registries";

/**
 * Reminds the customer to keep their contact details up to date, each time a policy's details arrive. `services` are
 * the ids in these details, or undefined while they load.
 */
export function useProfileReminder(services: readonly string[] | undefined): void {
  const dispatch = useDispatch();
  const last = useRef(services);
  useEffect(() => {
    const before = last.current;
    last.current = services;
    if (!services || services === before) return;
    const showReminder = actionRegistry.getActionByName("showProfileUpdateReminderPopup");
    if (showReminder) dispatch(showReminder({ isValid: services.includes("changecontact") }));
  }, [services, dispatch]);
}
