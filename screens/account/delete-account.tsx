import { publicLinks } from "vornix/api/public-links";
import { WebForm } from "./web-form";

/** Guests delete their account on the privacy portal. */
export const DeleteAccount = () => <WebForm address={publicLinks.deleteAccount} />;
