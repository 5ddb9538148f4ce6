import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

export const DineInOrderNote = ({ isMobile }: { isMobile: boolean }) => (
  <HStack
    alignItems="center"
    bg="dineInNoteBackground"
    mb={5}
    mx={4}
    px={4}
    py={3}
    radiusValue={8}
    variant="borderRadiusValue"
  >
    <Text color="white" fontWeight={600} width={isMobile ? "20%" : "10%"}>
      NOTE
    </Text>
    <Text color="white" flex={1} lineHeight={5}>
      {t("dipo_note_checkout_page")}
    </Text>
  </HStack>
);
