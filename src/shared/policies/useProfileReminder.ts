import { useEffect, useRef } from "react";
import { useDispatch } from "react-redux";
import { actionRegistry } from "@/framework/registries";

/**
 * Whenever a policy's details arrive, the customer may be reminded to keep his contact up to date. `services` are those
 * that the details offer, and nothing while they are on their way.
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
