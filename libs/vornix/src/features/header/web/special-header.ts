import type { ComponentType } from "react";
import { LogoBar } from "vornix/widgets/headers/web/logo-bar";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import type { HeaderProps } from "./header-props";

type SpecialHeader = ComponentType<Pick<HeaderProps, "isPrivateDiningPage">>;

const load = (importHeader: () => Promise<SpecialHeader>) =>
  lazyComponent(importHeader, { Skeleton: LogoBar });

const JoinWaitlistHeader = load(
  async () => (await import("vornix/widgets/headers/web/join-waitlist-header")).JoinWaitlistHeader,
);
const WaitlistVisibilityHeader = load(
  async () =>
    (await import("vornix/widgets/headers/web/waitlist-visibility-header"))
      .WaitlistVisibilityHeader,
);
const JoinWaitlistConfirmationHeader = load(
  async () => (await import("./join-waitlist-confirmation-header")).JoinWaitlistConfirmationHeader,
);
const ReservationConfirmationHeader = load(
  async () => (await import("./reservation-confirmation-header")).ReservationConfirmationHeader,
);

const MobilePayHeader = load(
  async () => (await import("vornix/features/mobile-pay/web/mobile-pay-header")).MobilePayHeader,
);

/** Returns the header that the flags select, or null for the common header. */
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
