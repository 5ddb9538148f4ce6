import { type ComponentType, lazy } from "react";
import type { HeaderProps } from "./header-props";

const JoinWaitlistHeader = lazy(async () => ({
  default: (await import("vornix/widgets/headers/web/join-waitlist-header")).JoinWaitlistHeader,
}));
const WaitlistVisibilityHeader = lazy(async () => ({
  default: (await import("vornix/widgets/headers/web/waitlist-visibility-header"))
    .WaitlistVisibilityHeader,
}));
const JoinWaitlistConfirmationHeader = lazy(async () => ({
  default: (await import("./join-waitlist-confirmation-header")).JoinWaitlistConfirmationHeader,
}));
const ReservationConfirmationHeader = lazy(async () => ({
  default: (await import("./reservation-confirmation-header")).ReservationConfirmationHeader,
}));

const MobilePayHeader = lazy(async () => ({
  default: (await import("vornix/features/mobile-pay/web/mobile-pay-header")).MobilePayHeader,
}));

type SpecialHeader = ComponentType<Pick<HeaderProps, "isPrivateDiningPage">>;

/** The header that a page has instead of the common one; the first flag that is set decides. */
export function specialHeader(flags: HeaderProps, isMobile: boolean): SpecialHeader | null {
  if (flags.showMobilePayHeader) return MobilePayHeader;
  if (flags.showWaitListVisibilityHeader) return WaitlistVisibilityHeader;
  if (flags.showJoinWaitListHeader || flags.isPrivateDiningPage) return JoinWaitlistHeader;
  if (flags.showConfirmReservationHeader) {
    return isMobile ? ReservationConfirmationHeader : JoinWaitlistHeader;
  }
  if (flags.showJoinWaitListConfirmationHeader) return JoinWaitlistConfirmationHeader;
  return null;
}
