import { publicLinks } from "vornix/api/public-links";
import { WebForm } from "./web-form";

/** Opens the privacy portal, which identifies the guest and deletes the account. */
export const DeleteAccount = () => <WebForm address={publicLinks.deleteAccount} />;
