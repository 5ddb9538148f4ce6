import type { Moment } from "moment";
import type { Token } from "vornix/api/services/service";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CapacitySlot } from "vornix/api/types/times-types";
import type { ERecentTimeSelectionFromAPI, SessionDetails } from "vornix/api/types/user-types";
import type { Messages } from "vornix/core/messages/messages";
import type { DateValue } from "vornix/foundation/dates";
import type { SetPickupTimeResponse } from "./current-order";
import type { CapacitySlotsResponse } from "./offered-times";
import type { ElementHandle } from "./time-model";
import type { TimeSlot } from "./time-slots";
import type { TimeWindow } from "./time-windows";

/** The group's own pages use these members. */
export interface TimeModelInterface {
  deliveryMode: string | null | undefined;
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  setSessionDetails: (details?: SessionDetails | null) => void;
  readonly capacitySlotsResponse: CapacitySlotsResponse | null | undefined;
  setCapacitySlotsResponse: (response?: CapacitySlotsResponse | null) => void;
  setPickupTimeResponse: (response?: SetPickupTimeResponse | null) => void;
  readonly recentTimeSelectionFromAPI: keyof typeof ERecentTimeSelectionFromAPI;
  setRecentTimeSelectionFromAPi: (source?: keyof typeof ERecentTimeSelectionFromAPI | null) => void;
  currentRequestedDate: number | null | undefined;
  readonly fetchTimeOrderType: number | undefined;
  setFetchTimeOrderTypeData: number | string | null | undefined;
  setCartLeadTime: (minutes?: number | null) => void;
  setOrderID: (id?: string | null) => void;
  readonly localdateTimeSelection: DateValue | null | undefined;
  setLocaldateTimeSelection: (time?: DateValue | null) => void;
  readonly isDeliveryOrder: boolean;
  readonly isDineInOrder: boolean;
  readonly restaurantLocalTime: number;

  // The current time, and whether the order's time has passed
  readonly dateTimeAtRestaurantLocationTimezone: Moment;
  readonly isValidDeliveryDate: boolean;
  readonly validPickupTime: boolean;

  // The order's time
  readonly selectedTimeOnPageLoad: number | undefined;
  readonly currentAPIPickupTime: number;
  readonly isFreshSession: boolean;
  readonly doesCartHaveItemWithNoPickupTime: boolean;
  readonly deliveryDateForPickupSwitch: Moment;
  readonly needMoreCookTime: boolean | undefined;

  // The day whose slots are offered
  selectedCalendarDate: Date;

  readonly isRestaurantClosedToday: boolean;
  readonly availableSlots: TimeSlot[];
  readonly areSlotsAvailable: boolean;
  readonly firstAvailableSlot: TimeSlot | null;

  // The selected slot. The order moves to it only once a store has saved it, for example with the
  // checkout's `setNewPickupTime()`.
  readonly currentAPITimeSlot: TimeSlot | null;
  readonly currentTimeSlot: TimeSlot | null;
  selectedTimeSlotFromDD: TimeSlot | null | undefined;
  selectedTimeSlot: TimeSlot | null | undefined;
  onTimeSlotSelection: (label?: string | null) => void;

  // Look-ups
  _getKVSlot: (time?: number) => TimeSlot | null;
  getNextAvailableKVSlot: (time: number) => TimeSlot | null;
  _getCapSlot: (time: number) => TimeSlot | null;
  _getSlotByStartTimeStr: (label?: string | null) => TimeSlot | null;
  isTimeWithinSlot: (time: number, slot: TimeSlot) => boolean;

  // Creating the slots
  generateKVSlots: (windows: TimeWindow[], step?: number) => TimeSlot[];
  _overlap: (a: TimeSlot, b: TimeSlot) => boolean;
  filterSlotsIfOverlap: (slots: TimeSlot[], blocked: TimeSlot[]) => TimeSlot[];
  filterBySafeSlotsForDay: (day: DateValue, slots: TimeSlot[]) => TimeSlot[];
  readonly _sortedSlots: TimeSlot[];
  _convertToUCPSlots: (
    slots: CapacitySlot[] | null | undefined,
    isAvailable: boolean,
  ) => TimeSlot[];
  _getTimeOfSelectedDay: (time: string, pattern: string) => number;
  readonly extDeliveryScheduledEnabled: boolean;

  // The soonest time in the services' responses
  readonly isAsapSelectedFromAPI: boolean;
  readonly isASapEnabledAPI: boolean;
  readonly isAsapEnabled: boolean;
  readonly isASAPSelected: boolean;

  // Whether the soonest time is selected, by the guest or else in the order
  isAsapOptionSelected: boolean | null;
  readonly isAsapSelected: boolean | null;
  syncAsapSelectionData: () => void;

  // The minutes until the soonest time
  readonly _apiLeadTime: number | undefined;
  readonly _leadTimeCapSlot: TimeSlot | null;
  readonly _effectiveLeadTime: number;
  readonly asapCutoffTime: number;
  readonly isAsapCutOffReached: boolean;
  readonly asapTextForModalOption: string;

  // To-go deliveries
  readonly siteLevelTogoDeliveryAsapEnabled: boolean;
  readonly togoDeliveryAsapEnabled: boolean;
  readonly togoDeliveryAsapSelected: boolean;

  // Texts for the order's time and the selected day
  readonly displayDate: string | undefined;
  readonly calendarDisplayDate: string;
  _getFormattedDate: (time?: DateValue, withTime?: boolean) => string;
  _formatAsapTime: (time: DateValue, minutes: number) => string;

  // The order's time and the slots
  readonly isSelectedDateDayOfPickup: boolean;
  readonly doesApiPickupTimeHasSlot: boolean;
  _ensureSlotOrAdvance: (time: number) => number | undefined;

  // Calendar
  readonly canCheckoutWithTodaysDate: boolean;
  setCanCheckoutWithTodaysDate: (canCheckout: boolean) => void;
  readonly selectedCalendarTime: Date;
  readonly maxFutureDate: Date;
  getHolidayList: () => Date[];
  readonly calendarConfig: { minDate: Date; maxDate: Date; excludeDates: Date[] };
  getDatesBetween: (from: DateValue, to: DateValue, excluded: DateValue[]) => Date[];
  readonly calendarDates: Date[];

  // Choosing a time
  isCapacityError: boolean;
  errorMessage: string | null | undefined;
  timeUpdatedModalAcknowledged: boolean | undefined;
  datePickerIsOpen: boolean;
  datePickerRef: ElementHandle;
  timePickerRef: ElementHandle;
  readonly isTimeModalShown: boolean;
  setTimeModalShown: (isShown: boolean) => void;
  readonly isTOGODeliveryCapacityError: boolean;
  setIsTOGODeliveryCapacityError: (isFull: boolean) => void;
  readonly shouldShowAutomaticTimeUpdateMessage: boolean | undefined;
  resetTimeModel: () => void;

  // Validation and errors
  readonly isValid: boolean;
  readonly isSelectedTimeSlotValid: boolean;
  handleInvalidModel: (messages: Messages) => void;
  submitErrorHandler: (messages: Messages, error: unknown, token?: Token) => boolean;

  // For the pickers of the group's own pages
  onDatepickerFocus: () => void;
  onTimeSlotFocus: () => void;
}
