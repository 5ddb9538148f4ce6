import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { whenIdle } from "vornix/foundation/timing";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";

/** Starts the sign-in or the account creation that a link asks for, unless the guest is signed in. */
export function useLinkAction(action: unknown) {
  const { user } = useStore();
  const logIn = useRef(useLogIn());
  useEffect(() => {
    if (user.isLoggedIn) return;
    if (action === "create-account") void user.doLogin(true);
    if (action !== "login") return;
    return whenIdle(() => logIn.current());
  }, [action, user]);
}
