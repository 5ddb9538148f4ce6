import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { PoliteNotice } from "../../page/info/polite-notice";

const key = "text.restdetails.polite.notice.title";

/** The notice in the brand's texts, if there is one. */
export function Notice({ hasDivider }: { hasDivider?: boolean }) {
  if (!hasText(key)) return null;
  return (
    <>
      {hasDivider && <Divider bg="restaurantDetailsAboutSectionDividerColor" />}
      <Box bg="restDetailsBg">
        <PoliteNotice desc={t("text.restdetails.polite.notice.description", "")} title={t(key)} />
      </Box>
    </>
  );
}
