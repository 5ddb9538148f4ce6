import { showPlainMessage } from "./plain-message";

/** Every page keeps something in the browser, and none gets any further where the guest forbids it. */
try {
  void localStorage.length;
} catch (failure) {
  showPlainMessage(
    "Your browser doesn't let this site keep any data. Please allow cookies and site data for it.",
  );
  throw failure;
}
