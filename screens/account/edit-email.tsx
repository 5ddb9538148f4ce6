import { EditEmail } from "vornix/features/account/edit/edit-email";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

export const EditEmailScreen = ({ route }: { route: Route<"EditEmail"> }) => (
  <EditEmail heading={readParam(route.params, "heading", 0) ?? "Edit Email Address"} />
);
