import type { ComponentType } from "react";
import { Stage } from "../../../../../gallery/stage";
import { CartSkeleton } from "./cart-skeleton";
import { CurbsideCheckinSkeleton } from "./curbside-checkin-skeleton";
import { PreferredLocationSkeleton } from "./preferred-location-skeleton";

const show = (Placeholder: ComponentType) => () => (
  <Stage isScreen>
    <Placeholder />
  </Stage>
);

export const Cart = show(CartSkeleton);
export const CurbsideCheckin = show(CurbsideCheckinSkeleton);
export const PreferredLocation = show(PreferredLocationSkeleton);
