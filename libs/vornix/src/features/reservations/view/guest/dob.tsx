import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
import { useRadius } from "vornix/widgets/dialogs/use-radius";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import { useReservation } from "../../use-reservation";

const pattern = "MM/DD/YYYY";

/** The guest's date of birth, which is optional. */
export const DOB = observer(function DOB() {
  const { reservationModel: model } = useReservation();
  const [isOpen, setIsOpen] = useState(false);
  const radiusValue = useRadius("reservationCalendarCtaBorderRadius");
  const latest = moment().subtract(21, "years").toDate();
  const preset = useIsPhoneApp() ? latest : undefined;
  const title = t("reservation_text_dob", "Date of birth");
  const shown = model.dob || pattern;
  return (
    <VStack space={2}>
      <HStack alignItems="center" space={2}>
        <Text variant="topUnitPaddingText">{title}</Text>
        <PopoverWrapper
          placement="right"
          popoverBackgroundColor="reservationDOBTooltipBgColor"
          popoverContent={t(
            "text.reservetable.dob.tooltip",
            "This will help us provide you with age appropriate marketing information",
          )}
          popoverTextColor="reservationDOBTooltipTextColor"
          triggerElement={<BrandIcon alt="" height={16} iconName="info" width={16} />}
        />
      </HStack>
      <Pressable
        _pressed={{ opacity: 0.6 }}
        accessibilityLabel={`${title}, ${shown}`}
        alignItems="center"
        bg={model.disableReservation ? "themeDisableButton" : "reservationsTimePickerBg"}
        borderColor="mobileOrderSettingsOptionStackBorderColor"
        borderWidth={1}
        direction="row"
        gap={3}
        isDisabled={model.disableReservation}
        minH="48px"
        onPress={() => setIsOpen(!isOpen)}
        px={4}
        radiusValue={8}
        role="button"
        variant="borderRadiusValue"
      >
        <BrandIcon alt="" height={18} iconName="calendar" width={18} />
        <Text color={model.dob ? "role.text" : "role.muted"} flex={1} noOfLines={1}>
          {shown}
        </Text>
        <BrandIcon alt="" height={16} iconName="down-arrow" width={16} />
      </Pressable>
      <DatePickerComponent
        initialValue={model.dob ? moment(model.dob, pattern).toDate() : preset}
        isDob
        isModal
        maxDate={latest}
        setShowDatePicker={setIsOpen}
        setValue={(birthday) => {
          model.dob = moment(birthday).format(pattern);
        }}
        showDatePicker={isOpen}
        showYear
        titleStyle={{ borderColor: "primary.100", radiusValue }}
      />
    </VStack>
  );
});
