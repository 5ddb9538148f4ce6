/* Helpers and constants, for the group's own web pages. */
export { PlatformUtil } from "vornix/core/platform-util";
export { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
export { BRAND_ICON } from "vornix/foundation/brand-icons";
export {
  CREDIT_CARD_FORM_FLOW,
  CreditCardFlowSource,
  DEFAULT_MAX_CC_NUMBER_LENGTH,
} from "vornix/foundation/card-form";
export { getCardTypeInfo } from "vornix/foundation/card-types";
export {
  convertHours,
  ensure2Digits,
  ensureTimeLength,
  formatTimeString,
  isBothTimeEqual,
  isFirstParamTimeBigEqual,
  pad,
  parseTime,
  trimScheduleTime,
} from "vornix/foundation/clock-times";
export {
  convertFromString,
  convertToString,
  extractNumberFromPixels,
  getBooleanVal,
  getStringVal,
  roundTo,
  toBoolean,
  toFloat,
  toInteger,
  toStringArray,
} from "vornix/foundation/conversions";
export { CurbsideCheckinSource, GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
export {
  DATE_CONSIDERATIONS,
  displayDateDIPO,
  formatAMPM,
  formatDate,
  getDateInSuperScriptForm,
  getLocalISODateString,
  getMaxDobDate,
  getNoOfDaysBetween,
  humanizeDateTime,
  isValidAndBeforeMidnight,
  ordinalSuffixOf,
  parseAndConvertDates,
  parseDate,
} from "vornix/foundation/dates";
export {
  ERROR_RESPONSE_STATUS_CODE,
  TOGO_DELIVERY_INITIATE_CHECKOUT_ERROR_CODES,
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES,
} from "vornix/foundation/delivery-error-codes";
export {
  isItemExcludedFromDigitalCheck,
  isModifierHasPrefix,
} from "vornix/foundation/digital-check";
export { easeInCubic, easeInOutQuad, inOutQuintic } from "vornix/foundation/easing";
export { getEnvProps } from "vornix/foundation/environment";
export { ERRORS } from "vornix/foundation/errors";
export { handle } from "vornix/foundation/handle";
export { hasCode, hashCode } from "vornix/foundation/hash-code";
export { getTypeName } from "vornix/foundation/hours-labels";
export { parseHTMLInnerText } from "vornix/foundation/html-text";
export { getGUID, getUniqueId } from "vornix/foundation/identifiers";
export { getAzureAuthErrorMessage, getLoginSource } from "vornix/foundation/identity-provider";
export { InputAction } from "vornix/foundation/input-action";
export { insertDelimiters } from "vornix/foundation/insert-delimiters";
export { isBrowser } from "vornix/foundation/is-browser";
export { appendProtocolToLink, enforceHTTPS, isValidThirdPartyLink } from "vornix/foundation/links";
export { chunkArray } from "vornix/foundation/lists";
export {
  calculateDistance,
  constructRestaurantDetailsUrl,
  distanceBetweenCoordinates,
  getLocationObjectDetails,
  getLocationString,
  zipDeterminer,
} from "vornix/foundation/location";
export { Logger } from "vornix/foundation/logger";
export { getMaskedDOB, getMaskedEmail, getMaskedMobileNumber } from "vornix/foundation/masking";
export { MONTHS } from "vornix/foundation/months";
export { MY_ACCOUNT_PROTECTED_ROUTE, MyAccountTabs } from "vornix/foundation/my-account";
export { extractFromFullName, removeSpecialCharactersFormName } from "vornix/foundation/names";
export { DecodedOrderType, decodeOrderType, ORDER_TYPES } from "vornix/foundation/order-types";
export { MOBILE_PAY_PAYMENT_CODE_LENGTH } from "vornix/foundation/payment-flow";
export {
  RSATokenTransactionType,
  ValidateTokenTransactionType,
} from "vornix/foundation/payment-tokens";
export {
  CapabilityPermissionStatus,
  PushNotificationAuthorizationStatus,
} from "vornix/foundation/permission-status";
export { formatPhoneNumber, normalizePhoneNumber } from "vornix/foundation/phone";
export { PlatformType } from "vornix/foundation/platform-type";
export {
  formatWithCommaValue,
  getFormattedPriceByBrand,
  showFormattedDecimals,
} from "vornix/foundation/prices";
export {
  generateFiveRandomCharacters,
  getCharacterString,
  randomPaswwordGenerator,
} from "vornix/foundation/random-text";
export { CANADA_STATES, COUNTRIES, US_STATES } from "vornix/foundation/regions";
export {
  ACTION_BUTTON_TYPES,
  NRO_STATUS_TYPES,
  PrivateDiningRequestFormTabs,
  WAITLIST_STATUS_TYPES,
  WEB_LOCATION_SEARCH_TAB_NAMES,
  WEB_LOCATION_SEARCH_THREE_TAB_NAMES,
} from "vornix/foundation/restaurant-constants";
export { sortedStringify } from "vornix/foundation/sorted-stringify";
export { initi18n } from "vornix/foundation/texts";
export {
  adjustServerTimestamp,
  applyTimezone,
  getAdjustedRestaurantLocalTime,
} from "vornix/foundation/time-zones";
export { debounce, retryWithTimeout } from "vornix/foundation/timing";
export { isLogicalAnd, isLogicalOR, isTrue } from "vornix/foundation/truth";
export { getUnavailableItemsForError } from "vornix/foundation/unavailable-items";
export { useDebounce } from "vornix/foundation/use-debounce";
export {
  isAddressValid,
  isAlpha,
  isAlphaOrContainsSpace,
  isCityValid,
  isEmailValid,
  isPhoneNumberValid,
  isValidHttpUrl,
  isZipValid,
} from "vornix/foundation/validation";
export {
  getWaitlistButtonLabel,
  joinWaitlistIfStatusAvailable,
} from "vornix/foundation/waitlist-choice";
