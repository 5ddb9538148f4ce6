/*
 * Gallery scenes of the error popup and the login question, each drawn open on a full-screen
 * stage. `isOpen` is a constant in them and no handler changes it, so a button press leaves the
 * popup on screen.
 */
import { Stage } from "../../../../../gallery/stage";
import { ErrorPopup } from "./error-popup";
import { UserLoginPopUp } from "./user-login-popup";

const nothing = () => {};

export const Failure = () => (
  <Stage isScreen>
    <ErrorPopup
      errorCode="121011"
      icon="request-timed-out"
      iconHeight={50}
      iconWidth={50}
      isOpen
      popupDetails={{
        title: "Check not found",
        subTitle: "We can't find your check. Please ask your server for help.",
      }}
    />
  </Stage>
);

/**
 * Long German labels show how two buttons share the width. The handlers are left out, since
 * `ErrorPopup` declares them optional.
 */
export const TwoButtons = () => (
  <Stage isScreen>
    <ErrorPopup
      cancelText="Vielleicht später"
      confirmText="Aktualisierungen herunterladen"
      dualButtons
      isOpen
      popupDetails={{ title: "Eine neue Version der Anwendung ist erforderlich" }}
    />
  </Stage>
);

export const Login = () => (
  <Stage isScreen>
    <UserLoginPopUp
      bodyData="MobilePay is only available to the logged-in user."
      isOpen
      onClose={nothing}
      primaryButtonAction={nothing}
    />
  </Stage>
);

/**
 * `isDateAndTimePicker` swaps the message for the popup with pickers.
 */
export const NextSlot = () => (
  <Stage isScreen>
    <ErrorPopup
      isDateAndTimePicker
      isOpen
      popupDetails={{
        title: "Time not available",
        subTitle: "The restaurant is busy. You can have your order a little later.",
      }}
    />
  </Stage>
);
