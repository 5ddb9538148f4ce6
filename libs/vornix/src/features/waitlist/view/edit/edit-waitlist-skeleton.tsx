import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { WaitlistHeader } from "../details/waitlist-header";
import { FormSkeleton } from "../join/join-waitlist-skeleton";

/** The placeholder of the edit page while its code loads. */
export const EditWaitlistSkeleton = () => (
  <Box bg="joinWaitlistBackgroundColor" flex={1}>
    <WaitlistHeader closeFunction={() => {}} title="Edit Waitlist" />
    <Divider />
    <FormSkeleton />
  </Box>
);
