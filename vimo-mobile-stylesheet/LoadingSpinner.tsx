// The kit's name for the app's one spinner.
export { Spinner as LoadingSpinner } from "./app/Spinner";
