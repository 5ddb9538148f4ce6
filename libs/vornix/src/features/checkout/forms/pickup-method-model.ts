import { observable } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PickupMethod } from "vornix/foundation/payment-flow";

/** Whether the guest waits at the car or comes in. It is kept while the order is open. */
export class PickupMethodModel {
  @persistedUnderscored @actionWrite @observable accessor pickupMethod: PickupMethod | undefined;
}
