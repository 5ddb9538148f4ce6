import type { GeoFenceRegion, LocationPermissionState } from "vornix/core/platform-util";
import { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
import { distanceBetweenCoordinates } from "vornix/foundation/location";
import type { GeoFence, LocationService, RegionEvent } from "../location";
import type { Decision, PhoneState } from "./phone-state";
import type { Ask } from "./prompts";

const metresPerMile = 1609.344;

const toPermission = (status: Decision, scope: string | null): LocationPermissionState => ({
  scope,
  accuracy: null,
  granted: status === "granted",
  expires: "never",
  canAskAgain: status === "undetermined",
  status,
});

export function simulateLocation(phone: PhoneState, ask: Ask): LocationService {
  const getForegroundPermission = async () => toPermission(phone.location, "whenInUse");
  const getBackgroundPermission = async () => toPermission(phone.backgroundLocation, null);
  const locate = async () => {
    if (!phone.areLocationServicesOn) throw new Error("Location services are off");
    return { coords: phone.position };
  };
  const decide = async (title: string, allow: string): Promise<Decision> => {
    const message = "It finds restaurants nearby, and lets them know when you arrive.";
    const answer = await ask({ title, message, choices: ["Don’t Allow", allow] });
    return answer === allow ? "granted" : "denied";
  };

  return {
    getForegroundPermission,
    async requestForegroundPermission() {
      if (phone.location === "undetermined") {
        phone.location = await decide("Allow the app to use your location?", "Allow");
      }
      return getForegroundPermission();
    },
    getBackgroundPermission,
    async requestBackgroundPermission() {
      if (phone.backgroundLocation === "undetermined") {
        const title = "Also allow the app to use your location when it is closed?";
        phone.backgroundLocation = await decide(title, "Always Allow");
      }
      return getBackgroundPermission();
    },
    isEnabled: async () => phone.areLocationServicesOn,
    getLastPosition: locate,
    getCurrentPosition: locate,
  };
}

export class SimulatedGeoFence implements GeoFence {
  private listener: (event: RegionEvent) => Promise<unknown> = async () => {};

  constructor(private readonly phone: PhoneState) {}

  onEvent(listener: (event: RegionEvent) => Promise<unknown>) {
    this.listener = listener;
  }

  async isStarted() {
    return this.phone.geoFence !== null;
  }

  async start(region: GeoFenceRegion) {
    this.phone.geoFence = region;
    if (this.isInside()) this.report("enter", region);
  }

  async stop() {
    this.phone.geoFence = null;
  }

  /** Moves the phone. Calls the listener only if the move crosses the region's border. */
  moveTo(position: PhoneState["position"]) {
    const wasInside = this.isInside();
    this.phone.position = position;
    const region = this.phone.geoFence;
    if (region && wasInside !== this.isInside()) this.report(wasInside ? "exit" : "enter", region);
  }

  private isInside() {
    const { geoFence, position } = this.phone;
    if (!geoFence) return false;
    return distanceBetweenCoordinates(geoFence, position) * metresPerMile <= geoFence.radius;
  }

  private report(event: "enter" | "exit", region: GeoFenceRegion) {
    const { Inside, Outside } = GeoFenceNotificationRegionState;
    void this.listener({
      event,
      region: { ...region, state: event === "enter" ? Inside : Outside },
    });
  }
}
