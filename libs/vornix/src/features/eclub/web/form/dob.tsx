import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { AdultBirthdayCalendar } from "vornix/widgets/dates/adult-birthday-calendar";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const label = "Date Of Birth";

export const DOB = observer(function DOB() {
  const { joinEclubModel: form } = useStore().user;
  const [isOpen, setIsOpen] = useState(false);
  const { dob } = form;
  return (
    <VStack space={2}>
      <Box width={{ base: "100%", md: "calc(50% - 20px)" }}>
        <Pressable
          accessibilityLabel={dob ? `${label}, ${dob}` : label}
          alignItems="center"
          aria-expanded={isOpen}
          aria-haspopup="dialog"
          borderBottomWidth={1}
          borderColor="themeSectionSeparator"
          direction="row"
          justifyContent="space-between"
          minH="48px"
          onPress={() => setIsOpen(!isOpen)}
        >
          <Text color={dob ? "role.text" : "role.muted"} fontSize={14}>
            {dob ?? label}
          </Text>
          <BrandIcon alt="" height={20} iconName="calendar-today-black" width={20} />
        </Pressable>
        <AdultBirthdayCalendar
          birthday={dob}
          isOpen={isOpen}
          onChange={(birthday) => {
            form.dob = birthday;
          }}
          setIsOpen={setIsOpen}
        />
      </Box>
      <Text variant="eclub_dob_subText">
        {t(
          "text.eclub.join_eclub_date_of_birth_subText",
          "You must be over the age of 21 to join the eClub.",
        )}
      </Text>
    </VStack>
  );
});
