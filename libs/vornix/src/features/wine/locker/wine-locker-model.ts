import { action, computed, observable, observableRef } from "mobx";
import type { Wine } from "vornix/api/types/wine-list-types";
import {
  type GiftWine,
  type GuestAuthentication,
  type Locker,
  type Lockers,
  type LockerWine,
  Visibility,
  type WineGift,
} from "vornix/api/types/wine-locker-types";
import { fieldErrors } from "vornix/core/forms/field-errors";
import { number, object, string } from "yup";
import type { WineLockerModelInterface } from "./wine-locker-model-interface";

export interface LockerDetails extends Locker {
  pendingCount: number;
  confirmedCount: number;
}

export interface ChosenWine extends LockerWine {
  noOfBottles: number;
}

/** All bottles of one wine in the locker's history. */
export interface HistoryRow extends LockerWine {
  quantity: number;
}

/** All bottles of one wine in a gift, with what the restaurant's wine list knows of it. */
export type GiftRow = GiftWine & Partial<Wine> & { quantity: number };

type Text = string | null | undefined;

const keyHolderName = string()
  .max(32, "Max. characters allowed are 32")
  .min(2, "Min. 2 characters required")
  .required("This field is mandatory");
const noEmail = "Please enter a valid email";

/** A field that breaks several rules shows the message of the last one. */
const rules = () =>
  object({
    gifteeEmail: string()
      .email("Please enter a valid email for the giftee")
      .required("Please enter the giftee's email"),
    recipientFirstName: string().required("Please enter the recipient's first name"),
    recipientLastName: string().required("Please enter the recipient's last name"),
    recipientLockerID: number().required("Please enter the recipient's locker ID"),
    giftMessage: string().required("Please enter the gift message"),
    keyHolderFirstName: keyHolderName,
    keyHolderLastName: keyHolderName,
    keyHolderEmail: string().email(noEmail).required(noEmail),
  });

/**
 * What the wine locker's screens show and fill in: the guest's locker at the current restaurant,
 * the public ones there, the history, a gift in the making and the form for a keyholder. The store
 * fills in what comes from the service.
 */
export class WineLockerModel implements WineLockerModelInterface {
  // Lockers

  /** Who the guest is to the lockers' service. It is never stored. */
  @observableRef accessor guestAuthDetails: GuestAuthentication | undefined;
  /** Absent until they are loaded, and again with each new restaurant. */
  @observableRef accessor wineLockersByOwner: Lockers | undefined;
  /** Absent until the guest's lockers were compared with the restaurant. */
  @observable accessor hasLockerAtCurrentLocation: boolean | undefined;
  @observableRef accessor wineLockerDetails: LockerDetails | undefined;
  @observable accessor wineLockerLoading = false;
  @observableRef accessor wineLockersByLocation: Lockers | undefined;

  // History

  @observableRef accessor lockerAllHistory: HistoryRow[] | undefined;
  @observableRef accessor lockerConsumedHistory: HistoryRow[] | undefined;
  @observableRef accessor lockerPurchasedHistory: HistoryRow[] | undefined;
  @observableRef accessor lockerSentGifts: WineGift[] | undefined;
  @observableRef accessor lockerReceivedGifts: WineGift[] | undefined;
  @observable accessor lockerHistoryActiveTab: "ALL" | "CONSUMED" | "PURCHASED" | "GIFTS" = "ALL";

  // A keyholder

  @observable accessor keyHolderFirstName: Text;
  @observable accessor keyHolderLastName: Text;
  @observable accessor keyHolderEmail: Text;
  @observable accessor updatingKeyHolder = false;

  @action resetKeyholder() {
    this.keyHolderEmail = "";
    this.keyHolderFirstName = "";
    this.keyHolderLastName = "";
  }

  // A gift in the making

  /** By the id of the bottle that the guest picked. */
  @observableRef accessor selectedWinesForGift: Record<string, ChosenWine> = {};
  @observable accessor addRecipientActiveSection: "EMAIL" | "LOCKER_MEMBER" = "EMAIL";
  @observable accessor gifteeEmail: Text;
  @observable accessor recipientLockerID: number | null | undefined;
  @observable accessor recipientFirstName: Text;
  @observable accessor recipientLastName: Text;
  @observable accessor giftMessage: Text;
  private sent = { to: "", bottles: new Map<number, number>() };

  /** By the id of the picked bottle. After a failure, only the others are still to be sent. */
  bottlesSentTo(recipient: string) {
    if (this.sent.to !== recipient) this.sent = { to: recipient, bottles: new Map() };
    return this.sent.bottles;
  }

  @action resetGiftAWine() {
    this.selectedWinesForGift = {};
    this.addRecipientActiveSection = "EMAIL";
    this.gifteeEmail = undefined;
    this.recipientLockerID = undefined;
    this.recipientFirstName = undefined;
    this.recipientLastName = undefined;
    this.giftMessage = undefined;
    this.addRecipientSearchText = undefined;
    this.searchedWineLockers = [];
    this.sent = { to: "", bottles: new Map() };
  }

  // The search for a recipient's locker

  @observable accessor addRecipientSearchText: Text;
  @observableRef accessor searchedWineLockers: Locker[] = [];
  /** The search waits for the guest to stop typing. */
  @observable accessor loading = false;

  @action filterWineLockers() {
    const text = this.addRecipientSearchText?.toLowerCase() ?? "";
    this.searchedWineLockers = (this.wineLockersByLocation?.lockers ?? []).filter(
      ({ name, visibility }) =>
        visibility === Visibility.Public && name?.toLowerCase().includes(text),
    );
    this.loading = false;
  }

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  async reset() {}
}
