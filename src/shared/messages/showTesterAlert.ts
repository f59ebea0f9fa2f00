import { withoutSecrets } from "@/framework/log/withoutSecrets";
import { jovAlert } from "@/src/components/jovAlert";

/** Returns the value as JSON without secrets, since testers share screenshots of these alerts. */
export const toSafeJson = (value: unknown): string => withoutSecrets(JSON.stringify(value ?? null));

export const showTesterAlert = (message = "", button = "OK") =>
  jovAlert("", message, [{ text: button }], { cancelable: true }, false);
