import type { DeliveryGroup } from "vornix/api/types/user-types";
import { locationOf, streetOf } from "vornix/features/delivery/delivery-location";
import type { Checkout } from "../checkout";
import type { LocationModel } from "../forms/location-model";
import { orderAddress } from "./order-places";

/*
 * The services know a delivery's address. At the checkout, the guest can type a suite and the
 * courier's instructions for it. Only this file decides whether these texts still belong to it.
 */

/** Ignores capitals and outer blanks, because the services may change them in a typed suite. */
const suiteOf = ({ address2 }: DeliveryGroup) => (address2 ?? "").trim().toLowerCase();

/** Returns false if the address page, another tab or another device has changed the address. */
export const isKnownAddress = ({ knownStreet, knownSuites }: LocationModel, group: DeliveryGroup) =>
  streetOf(locationOf(group)) === knownStreet && knownSuites.includes(suiteOf(group));

/**
 * Shows the services' address. The typed suite replaces theirs until the address changes, and the
 * instructions are kept until the street or the town changes.
 */
export function showDeliveryAddress(store: Checkout, group: DeliveryGroup) {
  const { locationModel, orderInstructionModel, pickupInfoModel, rootStore } = store;
  const { sessionDetails, userProfileModel } = rootStore.user;
  // Sessions are compared only with sessions: other responses may write the address differently.
  const ofSession = sessionDetails?.deliveryGroup ?? group;
  const street = streetOf(locationOf(ofSession));
  const { knownStreet, deliveryAddressTwo: typed } = locationModel;
  if (knownStreet && knownStreet !== street) orderInstructionModel.driverInstructions = "";
  // All tabs of the site share the directions for a catering driver, but not `knownStreet`.
  const { streetOfDriverInfo } = pickupInfoModel;
  if (streetOfDriverInfo && streetOfDriverInfo !== street) pickupInfoModel.deliveryDriverInfo = "";
  pickupInfoModel.streetOfDriverInfo = street;
  const isTyped =
    userProfileModel.isSuiteSynced === "true" && isKnownAddress(locationModel, ofSession);
  if (!isTyped) {
    locationModel.knownStreet = street;
    locationModel.knownSuites = [suiteOf(ofSession)];
  }
  // The typed text is empty if the guest has deleted the suite.
  locationModel.deliveryAddress = orderAddress(group, isTyped ? typed : group.address2);
}

/** Call this before a suite is sent. The services may keep it even if they refuse the order. */
export function rememberSentSuite({ locationModel }: Checkout, address2?: string) {
  locationModel.knownSuites = [...new Set([...locationModel.knownSuites, suiteOf({ address2 })])];
}
