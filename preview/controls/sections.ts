/*
 * Builds the sections of the panel that controls the simulated phone. Most controls read and write
 * the phone's observable state directly, so they also follow changes made elsewhere. The brand and
 * the system are part of the page's address instead, and changing them reloads the page. The
 * connection, the clock and the fresh start also involve the sandbox server, through
 * `callSandbox`.
 */
import { autorun } from "mobx";
import { AuthType } from "vornix/foundation/auth-types";
import { brands } from "../../environment/brands";
import { readBuildEnvironment } from "../../environment/read-build-environment";
import type { openDevice } from "../../platform/device/open-device.web";
import { element } from "../../platform/device/preview/element";
import type { Decision } from "../../platform/device/simulated/phone-state";
import { places } from "../../sandbox/world/places";
import { button, choice, row, section, selection } from "./fields";

type Phone = ReturnType<typeof openDevice>;

const decisions: [string, Decision][] = [
  ["Ask", "undetermined"],
  ["Allow", "granted"],
  ["Deny", "denied"],
];

/** Reloads the whole page, not only the phone's frame, with another setting in its address. */
function reopen(name: string, value: string) {
  // The frame takes its address from the page around it, so a setting changed only in the frame
  // would be lost when that page reloads.
  const page = window.top ?? window;
  const address = new URL(page.location.href);
  // Replaces one setting and keeps the others: `?brand=DZ&os=ios` becomes `?brand=QN&os=ios`.
  address.searchParams.set(name, value);
  page.location.assign(address);
}

export const app = ({ system }: Phone) =>
  section(
    "App",
    selection(
      "Brand",
      Object.entries(brands).map(([code, { name }]) => [`${name} (${code})`, code]),
      () => readBuildEnvironment().APP_CONCEPT_CODE,
      (code) => reopen("brand", code),
    ),
    choice(
      "Phone",
      [
        ["iPhone", "ios"],
        ["Android", "android"],
      ],
      () => system.os,
      (os) => reopen("os", os),
    ),
  );

/**
 * Writes a position as text, so that it can be an option's value and be compared with `===`.
 */
const at = ({ latitude, longitude }: Phone["phone"]["position"]) => `${latitude} ${longitude}`;

/**
 * The texts must have exactly the form that `at` returns, or the list won't recognise the phone's
 * position.
 */
const positions: [string, string][] = [
  ["Orlando, downtown", "28.4772 -81.4588"],
  ...places.map((place): [string, string] => [place.name, at(place)]),
];

export function position({ phone, geoFence }: Phone) {
  const arrival = row(
    "Restaurant",
    button("Arrive", () => phone.geoFence && geoFence.moveTo(phone.geoFence)),
    button("Leave", () => {
      // Goes about 5.5 km north of the present position, as a degree of latitude is about 111 km.
      const { latitude, longitude } = phone.position;
      geoFence.moveTo({ latitude: latitude + 0.05, longitude });
    }),
  );
  // The buttons need a fence to arrive at, so the row shows only while the phone has one.
  autorun(() => {
    arrival.hidden = !phone.geoFence;
  });
  return section(
    "Location",
    choice(
      "While using",
      decisions,
      () => phone.location,
      (decision) => {
        phone.location = decision;
      },
    ),
    choice(
      "Always",
      decisions,
      () => phone.backgroundLocation,
      (decision) => {
        phone.backgroundLocation = decision;
      },
    ),
    selection(
      "Guest is in",
      [...positions, ["On the way", ""]],
      () => positions.find(([, position]) => position === at(phone.position))?.[1] ?? "",
      (position) => {
        // A value without a second number leaves `longitude` undefined, and the phone stays where
        // it is.
        const [latitude, longitude] = position.split(" ").map(Number);
        if (longitude) geoFence.moveTo({ latitude, longitude });
      },
    ),
    arrival,
  );
}

export function messages({ phone, push, notificationCentre, incomingLinks }: Phone) {
  // Starts with this page's own origin, because the preview's environment uses its host for deep
  // links.
  const link = element("input", { value: `${location.origin}/locations`, ariaLabel: "Link" });
  const text = element("input", { value: "Your order is ready", ariaLabel: "Message" });
  // One click both delivers the push message to its receiver and shows it as a notification. The
  // text is read at the click, so later edits count.
  const send = () => {
    const message = { title: readBuildEnvironment().APP_NAME, body: text.value };
    push.receive(message);
    void notificationCentre.show({ ...message, sound: "default" });
  };
  return section(
    "Notifications and links",
    choice(
      "Permission",
      decisions,
      () => phone.notifications,
      (decision) => {
        phone.notifications = decision;
      },
    ),
    row("Push", text, button("Send", send)),
    row(
      "Link",
      link,
      button("Follow", () => incomingLinks.follow(link.value)),
    ),
  );
}

/**
 * The kind and the enrolment are separate, so a phone can offer a face scan that nobody has set
 * up.
 */
export const recognition = ({ phone }: Phone) =>
  section(
    "Biometrics",
    choice(
      "Kind",
      [
        ["Face", AuthType.FACIAL_RECOGNITION],
        ["Finger", AuthType.FINGERPRINT],
        ["None", AuthType.NONE],
      ],
      () => phone.biometricType,
      (type) => {
        phone.biometricType = type;
      },
    ),
    choice(
      "Set up",
      [
        ["Yes", true],
        ["No", false],
      ],
      () => phone.areBiometricsEnrolled,
      (isEnrolled) => {
        phone.areBiometricsEnrolled = isEnrolled;
      },
    ),
  );

export const calls = ({ phone, voice }: Phone) =>
  section(
    "Calls to restaurants",
    choice(
      "Microphone",
      decisions,
      () => phone.microphone,
      (decision) => {
        phone.microphone = decision;
      },
    ),
    choice(
      "Restaurant",
      [
        ["Picks up", true],
        ["Is busy", false],
      ],
      () => phone.restaurantPicksUp,
      (picksUp) => {
        phone.restaurantPicksUp = picksUp;
      },
    ),
    row(
      "Other side",
      button("Hang up", () => void voice.hangUp()),
    ),
  );

/**
 * Rejects only if the request itself fails. An error status from the sandbox passes unnoticed.
 */
const callSandbox = (method: string, path: string, body?: object) =>
  fetch(`/sandbox${path}`, {
    method,
    headers: { "Content-Type": "application/json" },
    body: body && JSON.stringify(body),
  });

export const conditions = ({ phone }: Phone) =>
  section(
    "Around the phone",
    choice(
      "Camera",
      decisions,
      () => phone.camera,
      (decision) => {
        phone.camera = decision;
      },
    ),
    choice(
      "Connection",
      [
        ["On", true],
        ["Off", false],
      ],
      () => phone.isConnected,
      async (isConnected) => {
        // The sandbox changes first. When the connection returns, the faults are gone before the
        // phone reports it, so requests made in response, such as a repeated certificate check,
        // can succeed. If the call rejects, the phone keeps its state.
        if (isConnected) await callSandbox("DELETE", "/faults");
        else await callSandbox("POST", "/faults", { effect: "unreachable" });
        phone.isConnected = isConnected;
      },
    ),
    row(
      "Time",
      button("20 minutes later", () => void callSandbox("POST", "/clock", { minutes: 20 })),
    ),
    row(
      "Everything",
      button("Start afresh", async () => {
        // The sandbox must be reset before the reload, or the app could start with the old data.
        // `location` is that of the window running this code, so a framed phone reloads without
        // the page around it.
        await callSandbox("POST", "/reset");
        localStorage.clear();
        location.reload();
      }),
    ),
  );

/** The latest analytics events, the newest first. */
export function events({ analytics }: Phone) {
  const list = element("ol");
  autorun(() => {
    // `slice` makes a copy, so `reverse` leaves the recorded order alone. Of 40 events, the list
    // shows the 40th down to the 11th.
    const latest = analytics.events.slice(-30).reverse();
    list.replaceChildren(...latest.map(({ name }) => element("li", { textContent: name })));
  });
  return element("details", {}, element("summary", { textContent: "Analytics events" }), list);
}
