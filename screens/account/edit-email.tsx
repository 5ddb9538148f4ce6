import { EditEmail } from "vornix/features/account/edit/edit-email";
import { readParam } from "../../navigation/route-params";

export const EditEmailScreen = ({ route }: { route: { params?: object } }) => (
  <EditEmail heading={String(readParam(route.params, "heading", 0) ?? "Edit Email Address")} />
);
