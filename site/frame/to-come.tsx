import { useRouter } from "vornix/widgets/hooks/use-router";
import { MessagePage } from "./message-page";

/** Stands for a page of the plan that nobody has built yet. */
export const ToCome = () => (
  <MessagePage title="This page is still to come">{useRouter().pathname}</MessagePage>
);
