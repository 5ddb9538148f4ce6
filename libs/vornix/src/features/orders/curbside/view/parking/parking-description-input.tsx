import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TextArea } from "vornix/ui/form/text-area";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { useCurbside } from "../use-check-in";
import { TextLink } from "./text-link";

const question = "Describe your parking spot";
const keyboardBar = "parking-description";

/** An input in which guests describe where they are parked. */
export const ParkingDescriptionInput = observer(function ParkingDescriptionInput() {
  const { curbsideModel: model } = useCurbside();
  const { maxCharacterLimitForDesc: longest, parkingDescription: text } = model;
  return (
    <VStack space={2}>
      <Text color="role.heading" fontSize={16}>
        {question}
      </Text>
      <TextArea
        accessibilityLabel={question}
        fontSize={16}
        inputAccessoryViewID={keyboardBar}
        maxLength={longest}
        minHeight="130px"
        onChangeText={(typed) => {
          model.parkingDescription = typed;
        }}
        placeholder={t("ghosttext.curbside_parking_spot")}
        scrollEnabled={false}
        value={text ?? ""}
      />
      <Text alignSelf="flex-end" color="themeGrey" fontSize={12}>
        {`${text?.length ?? 0} of ${longest} characters`}
      </Text>
      {model.isNumParkingSpotsAvailable && (
        <TextLink
          label="I am in a numbered spot."
          onPress={() => {
            model.inputMode = "SIGNAGEINPUT";
          }}
        />
      )}
      <KeyboardDoneBar id={keyboardBar} />
    </VStack>
  );
});
