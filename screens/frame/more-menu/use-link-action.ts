import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { whenIdle } from "vornix/foundation/timing";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { readParam } from "../../../navigation/route-params";
import type { Route } from "../../../navigation/screen-params";

/** Starts the sign-in or the account creation that a link asks for, unless the guest is signed in. */
export function useLinkAction(params: Route<"Profile">["params"]) {
  const { user } = useStore();
  const logIn = useRef(useLogIn());
  useEffect(() => {
    if (user.isLoggedIn) return;
    const action = readParam(params, "action");
    if (action === "create-account") void user.doLogin(true);
    if (action !== "login") return;
    return whenIdle(() => logIn.current());
  }, [params, user]);
}
