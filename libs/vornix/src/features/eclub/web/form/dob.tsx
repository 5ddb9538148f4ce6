import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const pattern = "MM/DD/YYYY";
const label = "Date Of Birth";

/** Members have to be 21; their birthday may stay unsaid. */
export const DOB = observer(function DOB() {
  const { joinEclubModel: form } = useStore().user;
  const [isOpen, setIsOpen] = useState(false);
  const { dob } = form;
  return (
    <VStack space={2}>
      <Box width={{ base: "100%", md: "47%" }}>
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
        <DatePickerComponent
          initialValue={dob ? moment(dob, pattern).toDate() : undefined}
          isDob
          isModal
          maxDate={moment().subtract(21, "years").toDate()}
          setShowDatePicker={setIsOpen}
          setValue={(birthday) => {
            form.dob = moment(birthday).format(pattern);
          }}
          showDatePicker={isOpen}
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
