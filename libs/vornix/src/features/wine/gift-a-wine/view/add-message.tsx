import { observer } from "mobx-react-lite";
import { useState } from "react";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { Box } from "vornix/ui/elements/box";
import { Collapse } from "vornix/ui/elements/collapse";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { TextArea } from "vornix/ui/form/text-area";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { refreshLocker } from "../../locker/refresh-locker";
import { BottomBar } from "../../parts/bottom-bar";
import { Card, CardLine, CardTitle } from "../../parts/card";
import { FormField, nameField } from "../../parts/form-field";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { bottlesIn } from "./gift-rows";
import { GiftedWine } from "./gifted-wine";
import { hasRecipient } from "./recipient";
import { StepTitle } from "./step-title";

/** The step of a gift that asks for the recipient's name and a message. */
export const AddMessage = observer(function AddMessage({ onSent }: { onSent: () => void }) {
  const store = useWineLocker();
  const { wineLockerModel: model } = store;
  const { isBusy, once } = useSubmitLock();
  const { errors } = model;
  async function send() {
    await store.createGift();
    onSent();
    refreshLocker(store);
  }
  const isReady =
    !errors.recipientFirstName &&
    !errors.recipientLastName &&
    hasRecipient(model) &&
    Object.keys(model.selectedWinesForGift).length > 0;
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <FormScrollView
        contentContainerStyle={{ paddingBottom: 24 }}
        footer={
          <BottomBar>
            <WineButton
              flex={1}
              isBusy={isBusy}
              isDisabled={!isReady}
              onPress={() => once(send)}
              title="SEND GIFT"
            />
          </BottomBar>
        }
      >
        <GiftSummary />
        <RecipientDetails />
      </FormScrollView>
    </Box>
  );
});

const GiftSummary = observer(function GiftSummary() {
  const { wineLockerModel: model } = useWineLocker();
  const [isOpen, setIsOpen] = useState(false);
  const wines = Object.values(model.selectedWinesForGift);
  const bottles = bottlesIn(wines);
  const locker = model.wineLockersByLocation?.lockers?.find(
    ({ lockerID }) => lockerID === model.recipientLockerID,
  );
  const lines = [
    ["Locker Location", model.wineLockerDetails?.venueNameForUI],
    ["Gifted to", model.gifteeEmail || locker?.name],
    ["Wine details", `${bottles} ${bottles > 1 ? "Bottles" : "Bottle"}`],
  ];
  return (
    <>
      <Card>
        {lines.map(([title, text]) => (
          <HStack justifyContent="space-between" key={title} space={4}>
            <CardTitle text={title} />
            <CardLine text={text} />
          </HStack>
        ))}
        <Collapse isOpen={isOpen}>
          {wines.map((wine, index) => (
            <GiftedWine
              hasDivider={index > 0}
              key={wine.lockerWineID}
              size={wine.bottleSize ? `${wine.bottleSize}ml` : undefined}
              wine={wine}
            />
          ))}
        </Collapse>
      </Card>
      <Pressable
        accessibilityLabel={isOpen ? "Hide the wines" : "Show the wines"}
        accessibilityRole="button"
        alignItems="center"
        aria-expanded={isOpen}
        bg="primary.100"
        height="44px"
        justifyContent="center"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Box style={{ transform: [{ rotate: isOpen ? "180deg" : "0deg" }] }}>
          <BrandIcon alt="" height={20} iconName="down-arrow-white" width={20} />
        </Box>
      </Pressable>
    </>
  );
});

const RecipientDetails = observer(function RecipientDetails() {
  const { wineLockerModel: model } = useWineLocker();
  const [touched, setTouched] = useState<string[]>([]);
  const name = (field: "recipientFirstName" | "recipientLastName") => ({
    ...nameField,
    borderColor: "primary.100" as const,
    error: touched.includes(field) && model.errors[field],
    onChangeText(text: string) {
      setTouched([...touched, field]);
      model[field] = removeSpecialCharactersFormName(text);
    },
    selectTextOnFocus: true,
    value: model[field] ?? "",
  });
  return (
    <>
      <StepTitle text="Recipient details" />
      <VStack px={4} space={6}>
        <FormField label="First Name" {...name("recipientFirstName")} />
        <FormField label="Last Name" {...name("recipientLastName")} />
        <TextArea
          accessibilityLabel="Gift message"
          bg="background.100"
          borderColor="primary.100"
          minHeight="128px"
          onChangeText={(text: string) => {
            model.giftMessage = text;
          }}
          placeholder="Enter gift message here"
          value={model.giftMessage ?? ""}
        />
      </VStack>
    </>
  );
});
