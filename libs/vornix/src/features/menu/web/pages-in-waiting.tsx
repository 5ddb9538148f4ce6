import type { ReactNode } from "react";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { RecommendationsEmptyScreen } from "../browse/guest-picks/no-picks";
import { SignInPrompt } from "../browse/reorder/sign-in-prompt";
import { HeadInWaiting, type InWaitingProps } from "./head-in-waiting";

/** The pages beside the menu before the stores are there. New guests have neither picks nor orders. */
const inWaiting = (prompt: ReactNode) => (props: InWaitingProps) => (
  <Box bg="guestPicksBgColor" flex={1}>
    <HeadInWaiting {...props} />
    {props.hasRestaurant ? <LoadingSpinner /> : prompt}
    <BrandFooter />
  </Box>
);

export const PicksInWaiting = inWaiting(<RecommendationsEmptyScreen />);
export const ReorderInWaiting = inWaiting(<SignInPrompt />);
