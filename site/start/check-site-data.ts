import { showPlainMessage } from "./plain-message";

/** Every page needs the browser's storage. If it is blocked, shows a message and stops the start. */
try {
  void localStorage.length;
} catch (failure) {
  showPlainMessage(
    "Your browser doesn't let this site keep any data. Please allow cookies and site data for it.",
  );
  throw failure;
}
