import { observer } from "mobx-react-lite";
import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";
import { VStack } from "vornix/ui/elements/stack";
import { useHappyHour } from "../../use-happy-hour";
import { HtmlText } from "../html-text";

/** The disclaimers at the end of the page, with those of the categories above. */
export const HHDisclaimer = observer(function HHDisclaimer(
  disclaimer: NonNullable<HappyHourDetails["disclaimer"]>,
) {
  const { footerAdditionalDisclaimer, legalDisclaimer } = disclaimer;
  const { categoriesDisclaimer } = useHappyHour();
  const texts = [footerAdditionalDisclaimer, ...categoriesDisclaimer, legalDisclaimer];
  return (
    <VStack px={6} py={6}>
      {texts.map((text, index) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: the texts have no id
        text ? <HtmlText key={index} html={text} variant="hh_disclaimer_footer" /> : null,
      )}
    </VStack>
  );
});
