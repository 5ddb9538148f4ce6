import { Skeleton as KitSkeleton, type SkeletonProps } from "vornix/ui/elements/skeleton";

/** A loading placeholder with the same greys for every brand. */
export const Skeleton = (props: SkeletonProps) => (
  <KitSkeleton {...props} endColor="#e4e4e4" startColor="#f0f0f0" />
);
