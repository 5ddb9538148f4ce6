import type { ReactNode } from "react";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { RecommendationsEmptyScreen } from "../browse/guest-picks/no-picks";
import { SignInPrompt } from "../browse/reorder/sign-in-prompt";
import { HeadShell, type ShellProps } from "./head-shell";

/**
 * Creates a component that renders without stores. Without a restaurant, the guest is probably new,
 * so the component shows the page's prompt at once.
 */
const toShell = (prompt: ReactNode) => (props: ShellProps) => (
  <Box bg="guestPicksBgColor" flex={1}>
    <HeadShell {...props} />
    {props.hasRestaurant ? <LoadingSpinner /> : prompt}
    <BrandFooter />
  </Box>
);

export const PicksShell = toShell(<RecommendationsEmptyScreen />);
export const ReorderShell = toShell(<SignInPrompt />);
