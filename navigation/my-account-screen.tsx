import { memo, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { screens } from "./screens";

/** Loads the guest's account anew at each visit, and signs them in first where that has run out. */
export const MyAccountScreen = memo(function MyAccountScreen(route: object) {
  const { user } = useStore();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    handle(user.refreshCurrentUserProfile()).then(() => setIsLoading(false));
  }, [user]);
  if (!isLoading) return <screens.MyAccount {...route} />;
  return (
    <Center bg="myAccountBgColor" flex={1}>
      <Spinner color="role.accent" size="lg" />
    </Center>
  );
});
