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

/** The bottles of one wine in the locker's history. */
export interface HistoryRow extends LockerWine {
  quantity: number;
}

/** The bottles of one wine in a gift, with the wine's data if the loaded wine list has it. */
export type GiftRow = GiftWine & Partial<Wine> & { quantity: number };

type Text = string | null | undefined;

const keyHolderName = string()
  .max(32, "Max. characters allowed are 32")
  .min(2, "Min. 2 characters required")
  .required("This field is mandatory");
const noEmail = "Please enter a valid email";

/** If a field breaks several rules, it shows the message of the last broken rule. */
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

/** The data of the wine locker's screens, including the forms for gifts and keyholders. */
export class WineLockerModel implements WineLockerModelInterface {
  // Lockers

  /** The guest's account at the lockers' service, with its token. */
  @observableRef accessor guestAuthDetails: GuestAuthentication | undefined;
  /** The guest's lockers at all restaurants. */
  @observableRef accessor wineLockersByOwner: Lockers | undefined;
  /** False if the guest only has lockers at other restaurants. */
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

  // The form for a keyholder

  @observable accessor keyHolderFirstName: Text;
  @observable accessor keyHolderLastName: Text;
  @observable accessor keyHolderEmail: Text;
  @observable accessor updatingKeyHolder = false;

  @action resetKeyholder() {
    this.keyHolderEmail = "";
    this.keyHolderFirstName = "";
    this.keyHolderLastName = "";
  }

  // The form for a gift

  /** The chosen wines, by the id of the chosen bottle. */
  @observableRef accessor selectedWinesForGift: Record<string, ChosenWine> = {};
  @observable accessor addRecipientActiveSection: "EMAIL" | "LOCKER_MEMBER" = "EMAIL";
  @observable accessor gifteeEmail: Text;
  @observable accessor recipientLockerID: number | null | undefined;
  @observable accessor recipientFirstName: Text;
  @observable accessor recipientLastName: Text;
  @observable accessor giftMessage: Text;
  private sent = { to: "", bottles: new Map<number, number>() };

  /**
   * Returns how many bottles of an unfinished gift have been sent to the recipient, by the id of
   * the chosen bottle.
   */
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
  /** True while the search waits for the guest to stop typing. */
  @observable accessor loading = false;

  @action filterWineLockers() {
    const text = this.addRecipientSearchText?.toLowerCase() ?? "";
    this.searchedWineLockers = (this.wineLockersByLocation?.lockers ?? []).filter(
      ({ name, visibility }) =>
        visibility === Visibility.Public && name?.toLowerCase().includes(text),
    );
    this.loading = false;
  }

  // All forms

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  async reset() {}
}
