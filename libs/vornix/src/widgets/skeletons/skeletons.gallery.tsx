import type { ComponentType } from "react";
import { Stage } from "../../../../../gallery/stage";
import { CartSkeleton } from "./cart-skeleton";
import { CurbsideCheckinSkeleton } from "./curbside-checkin-skeleton";
import { JoinWaitlistSkeleton } from "./join-waitlist-skeleton";
import { PreferredLocationSkeleton } from "./preferred-location-skeleton";
import { WaitlistDetailsSkeleton } from "./waitlist-details-skeleton";

const show = (Placeholder: ComponentType) => () => (
  <Stage isScreen>
    <Placeholder />
  </Stage>
);

export const Cart = show(CartSkeleton);
export const CurbsideCheckin = show(CurbsideCheckinSkeleton);
export const JoinWaitlist = show(JoinWaitlistSkeleton);
export const PreferredLocation = show(PreferredLocationSkeleton);
export const WaitlistDetails = show(WaitlistDetailsSkeleton);
