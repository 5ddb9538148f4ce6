import { publicLinks } from "vornix/api/public-links";
import { WebForm } from "./web-form";

/** The privacy portal asks the guest who they are, and deletes the account. */
export const DeleteAccount = () => <WebForm address={publicLinks.deleteAccount} />;
