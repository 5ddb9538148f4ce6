import { showPlainMessage } from "./plain-message";

/** If the browser blocks its storage, shows a message and stops the start. */
try {
  void localStorage.length;
} catch (failure) {
  showPlainMessage(
    "Your browser doesn't let this site keep any data. Please allow cookies and site data for it.",
  );
  throw failure;
}
