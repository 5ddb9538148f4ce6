import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { WaitlistHeader } from "../details/waitlist-header";
import { FormSkeleton } from "../join/join-waitlist-skeleton";

/** Stands in for the entry's form while its code loads. */
export const EditWaitlistSkeleton = () => (
  <Box bg="joinWaitlistBackgroundColor" flex={1}>
    <WaitlistHeader closeFunction={() => {}} title="Edit Waitlist" />
    <Divider />
    <FormSkeleton />
  </Box>
);
