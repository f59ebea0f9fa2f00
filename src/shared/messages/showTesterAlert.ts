import { withoutSecrets } from "@/framework/log/withoutSecrets";
import { jovAlert } from "@/src/components/jovAlert";

/** Testers send each other pictures of these texts. */
export const json = (value: unknown): string => withoutSecrets(JSON.stringify(value ?? null));

export const showTesterAlert = (message = "", button = "OK") =>
  jovAlert("", message, [{ text: button }], { cancelable: true }, false);
