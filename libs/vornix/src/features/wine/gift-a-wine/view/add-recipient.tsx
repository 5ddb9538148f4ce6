import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { type Locker, Visibility } from "vornix/api/types/wine-locker-types";
import { debounce } from "vornix/foundation/timing";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { AboveKeyboard } from "vornix/widgets/scrollers/above-keyboard";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { BottomBar } from "../../parts/bottom-bar";
import { Nothing } from "../../parts/nothing";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { EmailSection } from "./email-section";
import { chooseLocker, forgetNames, hasRecipient } from "./recipient";
import { RecipientHint } from "./recipient-hint";

/** The step of a gift that asks for the recipient's e-mail address or locker. */
export const AddRecipient = observer(function AddRecipient({ proceed }: { proceed: () => void }) {
  const { wineLockerModel: model } = useWineLocker();
  const isSearching = (model.addRecipientSearchText?.length ?? 0) > 2;
  const found = model.wineLockersByLocation;
  // The lockers may load after the guest has begun to type.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the lockers have loaded
  useEffect(() => model.filterWineLockers(), [found, model]);
  const lockers = isSearching
    ? model.searchedWineLockers
    : (found?.lockers ?? []).filter(({ visibility }) => visibility === Visibility.Public);

  function goOn() {
    if (!hasRecipient(model)) return;
    if (model.addRecipientActiveSection === "EMAIL") {
      model.recipientLockerID = undefined;
      forgetNames(model);
    } else model.gifteeEmail = undefined;
    proceed();
  }
  const draw = useCallback(
    ({ item }: { item: Locker }) => <WineLockerMemberListItem locker={item} />,
    [],
  );
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <AboveKeyboard>
        <LongList
          contentContainerStyle={{ paddingBottom: 24 }}
          data={lockers}
          estimatedItemSize={65}
          keyboardShouldPersistTaps="handled"
          keyExtractor={idOf}
          ListEmptyComponent={<Nothing text="No wine lockers found" />}
          ListHeaderComponent={
            <>
              <EmailSection onSubmit={goOn} />
              <Or />
              <LockerSearch />
            </>
          }
          renderItem={draw}
          showsVerticalScrollIndicator={false}
        />
        <BottomBar>
          <WineButton flex={1} isDisabled={!hasRecipient(model)} onPress={goOn} title="CONTINUE" />
        </BottomBar>
      </AboveKeyboard>
    </Box>
  );
});

const idOf = ({ lockerID }: Locker) => String(lockerID);

const Or = () => (
  <HStack alignItems="center" px={4} py={5} space={3}>
    <Box bg="lockerDivider" flex={1} height="1px" />
    <Text color="mobilePayDividerTextColor" fontSize={16}>
      Or
    </Text>
    <Box bg="lockerDivider" flex={1} height="1px" />
  </HStack>
);

const LockerSearch = observer(function LockerSearch() {
  const { wineLockerModel: model } = useWineLocker();
  const [search] = useState(() => debounce(() => model.filterWineLockers(), 500));
  return (
    <VStack px={4} space={2}>
      <RecipientHint
        hint="you can have a gift bottle from you placed directly in their locker."
        start="If, like you, your recipient has a Wine Locker at"
        text="Give a bottle to wine locker member"
      />
      <HStack alignItems="center" bg="background.100" mb={2} pl={3} space={2}>
        <BrandIcon alt="" height={20} iconName="search-icon-brand-primary" width={20} />
        <Box flex={1}>
          <FloatingLabelInput
            autoCorrect={false}
            borderWidth={0}
            clearButtonMode="while-editing"
            label="Search for a wine locker"
            onChangeText={(text) => {
              model.loading = text.length > 2;
              model.addRecipientSearchText = text;
              search();
            }}
            onPressIn={() => {
              model.addRecipientActiveSection = "LOCKER_MEMBER";
            }}
            returnKeyType="search"
            showLabel={false}
            value={model.addRecipientSearchText ?? ""}
          />
        </Box>
      </HStack>
    </VStack>
  );
});

const WineLockerMemberListItem = observer(({ locker }: { locker: Locker }) => {
  const { wineLockerModel: model } = useWineLocker();
  const isChosen = locker.lockerID === model.recipientLockerID;
  return (
    <Pressable
      accessibilityLabel={locker.name}
      aria-checked={isChosen}
      borderBottomWidth={1}
      borderColor="lockerDivider"
      mx={4}
      onPress={() => chooseLocker(model, locker)}
      role="radio"
    >
      <HStack alignItems="center" py={3} space={3}>
        <BrandIcon
          alt=""
          height={22}
          iconName={isChosen ? "radio-button-active" : "radio-button-inactive"}
          width={22}
        />
        <VStack flex={1} space={0.5}>
          <Text color="role.heading" fontSize={16}>
            {locker.name}
          </Text>
          <Text color="themeGrey" fontSize={13}>{`${locker.wineCount ?? 0} Bottles`}</Text>
        </VStack>
      </HStack>
    </Pressable>
  );
});
