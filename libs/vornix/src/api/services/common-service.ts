import { withoutNulls } from "vornix/foundation/lists";
import { errorMessageOf } from "../errors/first-error";
import { UIError } from "../errors/ui-error";
import type { ServiceClient } from "../service-client";
import type { AppAttributes, IndicatorRecord } from "../types/app-attributes";
import type { CheckoutAttributes } from "../types/checkout-attributes";
import type { CartService } from "./cart-service";
import { anyBody, content, Service, type Token, unchanged, unreadable } from "./service";

interface DialogTexts {
  title?: string;
  message?: string;
  errorCode?: string;
}

/** Replaces the server's description of one fault. */
interface FaultOverride {
  faultCode: string;
  faultCodeDescriptionOverride: string;
}

interface AppInitResponse {
  appConfigData: Omit<AppAttributes, "indicatorsMap">;
  indicatorsMasterList?: IndicatorRecord[];
}

interface GiftCardSession {
  orderLockedForFraudSuspicion?: boolean;
  korvelSessionContext?: { orderLockedForFraudSuspicion?: boolean };
  giftCardURL?: string;
  paymentCorrelationId?: string;
  fullAVSmerchantID?: string;
  partialAVSmerchantID?: string;
}

/** The app's settings and texts, and the messages of failures. */
export class CommonService extends Service {
  constructor(
    client: ServiceClient,
    private readonly cart: CartService,
  ) {
    super(client);
  }

  getAppAttributes() {
    return this.call("GET APP_INIT", {
      read: ({ appConfigData, indicatorsMasterList }: AppInitResponse): AppAttributes => {
        if (!appConfigData.configs) throw unreadable();
        const indicators = appConfigData.indicatorsMasterList ?? indicatorsMasterList;
        return { ...appConfigData, indicatorsMap: this.createIndicatorsMap(indicators) };
      },
    });
  }

  /** Loads the brand's texts by key. */
  getResourceBundles() {
    return this.call("GET RESOURCE_BUNDLE", {
      read: anyBody<{ appConfigData?: Record<string, string> } | null>,
      failure: unchanged,
    });
  }

  getCheckoutInitAttributes({ jwtToken }: { jwtToken?: Token }) {
    return this.call("GET CHECKOUT_INIT", {
      locale: true,
      token: jwtToken,
      read: content<CheckoutAttributes>,
    });
  }

  getGiftCardSessionAttributes() {
    return this.call<GiftCardSession>("GET GC_SESSION_INIT", { failure: unchanged });
  }

  getCityStateFromZip(place: { zipCode: string; country: string }, token?: Token) {
    return this.call<{ city?: string; state?: string }>("POST GET_CITY_STATE_BY_ZIPCODE", {
      token,
      body: place,
      failure: unchanged,
    });
  }

  createIndicatorsMap(indicators?: IndicatorRecord[] | null): Record<string, IndicatorRecord> {
    return Object.fromEntries(withoutNulls(indicators).map((each) => [each.indicatorCode, each]));
  }

  /** Puts the failure's texts into the dialog, unless `keepTexts` is set. */
  handleUIErrorAndOverride<Texts extends DialogTexts>(
    failure: unknown,
    dialog: Texts,
    keepTexts = false,
  ): Texts {
    if (keepTexts) return dialog;
    if (failure instanceof UIError) {
      const { title, message, code } = failure.errors?.[0] ?? {};
      if (title) dialog.title = title;
      if (message) dialog.message = message;
      if (code) dialog.errorCode = code;
    } else dialog.message = errorMessageOf(failure) || dialog.message;
    return dialog;
  }

  /**
   * Returns an error with the description of the commerce server's first fault, or null if there is
   * none. `override` can replace the description.
   */
  checkAndGetErrorDescription(failure: unknown, override?: FaultOverride | null) {
    const fault = this.cart.parseErrors(failure)?.faults?.[0];
    const description =
      override && fault?.faultCode === override.faultCode
        ? override.faultCodeDescriptionOverride
        : fault?.faultDescription;
    return description ? new Error(description) : null;
  }
}
