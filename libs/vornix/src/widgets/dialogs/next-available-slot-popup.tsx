import moment from "moment";
import { useState } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { trimScheduleTime } from "vornix/foundation/clock-times";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { DatePickerComponent } from "../dates/date-picker-component";
import { TimePicker } from "../dates/time-picker";
import { BrandIcon } from "../small/brand-icon";
import type { ErrorPopupProps } from "./error-popup";
import { TwoButtons } from "./two-buttons";

type Picker = "date" | "time";

export function NextAvailableSlotPopup(props: ErrorPopupProps) {
  const { isOpen, popupDetails, handleCancel, handleConfirm } = props;
  const [date, setDate] = useState(() => new Date());
  const [time, setTime] = useState(date);
  const [openPicker, setOpenPicker] = useState<Picker>();
  const toggle = (picker: Picker) =>
    setOpenPicker((open) => (open === picker ? undefined : picker));

  function chooseDate(day: Date) {
    setDate(day);
    setTime(new Date());
  }
  return (
    <Modal backdropColor="errorModalBackgroundColor" isOpen={isOpen}>
      <ModalContent bg="modalLightBg" radiusValue={20} variant="borderRadiusValue">
        <ModalHeader px={5}>
          <Text color="errorModalTitleColor" fontSize={20} textAlign="center">
            {popupDetails.title}
          </Text>
        </ModalHeader>
        <Divider mt={2} />
        <ModalBody space={4}>
          {popupDetails.subTitle ? (
            <Text color="errorModalSubTitleTextColor" fontSize={14} textAlign="center">
              {popupDetails.subTitle}
            </Text>
          ) : null}
          <Box bg="errorPopUpContentDividerBackgroundColor" p={3} space={3}>
            <Text color="grey300">Next Available Slot</Text>
            {openPicker !== "time" && (
              <SlotRow
                icon="mobile-calendar-green"
                onPress={() => toggle("date")}
                text={moment(date).format("ddd MMM DD YYYY")}
              />
            )}
            {openPicker === "date" && (
              <DatePickerComponent
                fixedWidth={320}
                initialValue={date}
                setShowDatePicker={(isShown) => setOpenPicker(isShown ? "date" : undefined)}
                setValue={chooseDate}
                showDatePicker
              />
            )}
            {openPicker !== "date" && (
              <SlotRow
                icon="mobile-clock-green"
                onPress={() => toggle("time")}
                text={trimScheduleTime(time.toLocaleTimeString("en-US"))}
              />
            )}
            {openPicker === "time" && (
              <TimePicker initialValue={String(time.getTime())} setValue={setTime} />
            )}
          </Box>
          <TwoButtons
            cancelText="CANCEL"
            confirmText="CONFIRM"
            onCancel={handleCancel}
            onConfirm={handleConfirm}
          />
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}

const SlotRow = ({
  icon,
  text,
  onPress,
}: {
  icon: IconName;
  text: string;
  onPress: () => void;
}) => (
  <Pressable
    alignItems="center"
    bg="white"
    borderColor="mobileOrderSettingsOptionStackBorderColor"
    borderWidth={1}
    direction="row"
    onPress={onPress}
    p={3}
    rounded={4}
    space={2}
  >
    <BrandIcon height={20} iconName={icon} width={20} />
    <Text flex={1}>{text}</Text>
    <BrandIcon height={12} iconName="down-arrow" width={12} />
  </Pressable>
);
