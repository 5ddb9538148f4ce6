import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { useCurbside } from "../use-check-in";
import { TextLink } from "./text-link";

const question = "Tap below to enter your parking spot number";
const keyboardBar = "parking-spot";

/** An input for the number on the parking spot's sign. */
export const ParkingSignageInput = observer(function ParkingSignageInput() {
  const { curbsideModel: model } = useCurbside();
  const spot = model.parkingSpotValue;
  function change(text: string) {
    if (!text) model.parkingSpotValue = null;
    const number = Number.parseInt(text, 10);
    if (number > 0 && number <= Number(model.maxParkingSpotNumber)) model.parkingSpotValue = number;
  }
  return (
    <VStack alignItems="center" space={4}>
      <Text color="role.heading" fontSize={16} textAlign="center">
        {question}
      </Text>
      <Box height="176px" width="140px">
        <BrandImage alt="" fileName="curbside-checkin-togo" height="176px" width="140px" />
        <Input
          accessibilityLabel={question}
          borderWidth={0}
          fontSize={54}
          fontWeight={600}
          height="66px"
          inputAccessoryViewID={keyboardBar}
          keyboardType="number-pad"
          left="20px"
          onChangeText={change}
          p={0}
          placeholder="#"
          position="absolute"
          returnKeyType="done"
          textAlign="center"
          top="55px"
          value={spot ? String(spot) : ""}
          variant="unstyled"
          width="100px"
        />
      </Box>
      <TextLink
        label="I am not in a numbered parking spot"
        onPress={() => {
          model.inputMode = "DESCRIPTIONINPUT";
        }}
      />
      <KeyboardDoneBar id={keyboardBar} />
    </VStack>
  );
});
