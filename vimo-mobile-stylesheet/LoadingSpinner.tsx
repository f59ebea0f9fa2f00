// The UI kit's name for `Spinner`.
export { Spinner as LoadingSpinner } from "./app/Spinner";
