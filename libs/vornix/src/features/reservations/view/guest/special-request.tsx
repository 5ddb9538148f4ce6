import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Switch } from "vornix/ui/form/switch";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { useReservation } from "../../use-reservation";

/** The guest's special requests. They are sent only while the switch is on. */
export const SpecialRequest = observer(function SpecialRequest() {
  const { reservationModel: model } = useReservation();
  const { disableReservation: isDisabled, showSpecialRequests: isWanted } = model;
  const question = t("reservation_text_any.special.requests", "Any Special Requests?");
  const hint = t("reservation_text_evening.memorable", "");
  return (
    <VStack space={3}>
      <HStack alignItems="center" justifyContent="space-between" space={3}>
        <VStack flexShrink={1}>
          <Text aria-hidden variant="topUnitPaddingText">
            {question}
          </Text>
          {hint ? (
            <Text color="role.muted" fontSize={12} lineHeight={18}>
              {hint}
            </Text>
          ) : null}
        </VStack>
        <Switch
          accessibilityLabel={question}
          isChecked={isWanted}
          isDisabled={isDisabled}
          onChange={(isOn) => {
            model.errObj = null;
            model.showSpecialRequests = isOn;
          }}
          onTrackColor="reservationsSpecialRequestSwitch"
          size="sm"
        />
      </HStack>
      {isWanted ? (
        <FloatingLabelInput
          accessibilityLabel={question}
          bg="reservationSpecialRequests"
          borderColor="themeSectionSeparator"
          borderRadius={8}
          borderWidth={1}
          isDisabled={isDisabled}
          minH="85px"
          multiline
          onChangeText={(typed) => {
            model.specialRequestsText = typed;
          }}
          p={3}
          scrollEnabled={false}
          showLabel={false}
          textAlignVertical="top"
          value={model.specialRequestsText}
        />
      ) : (
        <Divider bg="themeSectionSeparator" />
      )}
    </VStack>
  );
});
