import type { SkeletonProps } from "vornix/ui/elements/skeleton";
import { Skeleton } from "../small/skeleton";

/** The skeleton of a line of text. */
export const Line = (props: SkeletonProps) => <Skeleton height={3} rounded="sm" {...props} />;
