import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { usePageModel } from "../use-page-model";

/** The notice for today: its text, or its HTML if it has no text. */
export const HolidayMessage = observer(function HolidayMessage() {
  const { holidayMessage } = usePageModel();
  if (!holidayMessage) return null;
  const text = getTextFromHtml({ htmlContent: holidayMessage });
  return (
    <Box bg="role.dark" mb={4} px={4} py={3}>
      {text ? (
        <Text color="role.onDark" variant="restaurantDetails_HolidayMsg_Text">
          {text}
        </Text>
      ) : (
        <HtmlComp innerHtml={holidayMessage} />
      )}
    </Box>
  );
});
