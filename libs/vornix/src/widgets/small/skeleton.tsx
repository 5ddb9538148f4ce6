import { Skeleton as KitSkeleton, type SkeletonProps } from "vornix/ui/elements/skeleton";

/** A block in the place of what still loads. It pulses in the same greys in every brand. */
export const Skeleton = (props: SkeletonProps) => (
  <KitSkeleton {...props} endColor="#e4e4e4" startColor="#f0f0f0" />
);
