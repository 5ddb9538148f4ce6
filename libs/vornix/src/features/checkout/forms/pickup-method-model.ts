import { observable } from "mobx";
import { persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PickupMethod } from "vornix/foundation/payment-flow";
import type { PickupMethodModelInterface } from "./pickup-method-model-interface";

/** Whether the guest waits in the car or comes inside. */
export class PickupMethodModel implements PickupMethodModelInterface {
  @persistedUnderscored @observable accessor pickupMethod: PickupMethod | undefined;
  /** The type of the order that the method is for. */
  @persistedUnderscored @observable accessor orderType: number | undefined;
}
