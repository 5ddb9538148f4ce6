import { observableRef } from "mobx";
import type { UIErrorEntry } from "vornix/api/errors/ui-error";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { lookUpReceipt } from "./look-up-receipt";
import type { ReceiptPortalInterface } from "./receipt-portal-interface";
import { ReceiptPortalModel } from "./receipt-portal-model";
import { showLookUpError } from "./show-look-up-error";

declare module "vornix/core/page-stores" {
  interface PageStores {
    receiptPortal: ReceiptPortal;
  }
}

/** The store for looking up receipts. */
export class ReceiptPortal extends Base implements Store, ReceiptPortalInterface {
  readonly receiptPortalModel = new ReceiptPortalModel();
  /** Lists the bread on a check. */
  readonly breadSticksModel = new BreadSticksModel();
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined;
  @observableRef accessor _appAttributes: AppAttributes | undefined;
  /** The captcha's token, which the look-up sends. */
  @observableRef accessor _reCaptchaToken: string | null = null;

  constructor(readonly rootStore: Root) {
    super();
  }

  setupReactions() {}
  async init() {
    this._sessionDetails = this.rootStore.user.sessionDetails;
    this._appAttributes = this.rootStore.common.appAttributes;
  }
  async refresh() {}
  async reset() {
    this.receiptPortalModel.reset();
    this._reCaptchaToken = null;
  }

  get reRecaptchaSiteKey() {
    return this._appAttributes?.configs.gcbalance_captcha_public_key;
  }
  setReCaptchaToken(token: string) {
    this._reCaptchaToken = token;
  }

  /** Reading this counts as a press on SUBMIT, so the form shows its errors. */
  get isValidSubmission() {
    const { receiptPortalModel: form } = this;
    form.incrementSubmitCount();
    if (!form.isValid) form.handleInvalidForm();
    return form.isValid;
  }
  onSubmit = oneAtATime(() => lookUpReceipt(this));
  _processReceiptError = (error: { errors?: Partial<UIErrorEntry>[] }) =>
    showLookUpError(this, error.errors?.[0]);
}
