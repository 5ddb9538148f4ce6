import { t } from "vornix/foundation/texts";
import { MessagePage } from "./message-page";

export const NotFound = () => (
  <MessagePage title={t("text.site.not_found.title", "We can't find this page")}>
    {t("text.site.not_found.message", "The address may be misspelled, or the page has moved.")}
  </MessagePage>
);
