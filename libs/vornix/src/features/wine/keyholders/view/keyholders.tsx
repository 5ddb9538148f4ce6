/*
 * Shows the locker's owner, then the other people with a Delete button each, and a bar that leads
 * to the form for a new keyholder. The people come from the shared wine locker model, which is
 * observed, so the page redraws when the observable details change. Removal happens inside the
 * cards, while adding resets the model's keyholder before navigating.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BottomBar } from "../../parts/bottom-bar";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { type Keyholder, KeyholderCard } from "./keyholder-card";
import { KeyholdersNote } from "./keyholders-note";

const isOwner = ({ lockerOwnerType }: Keyholder) => lockerOwnerType === "Primary";

/** The page with the owner and the keyholders of the guest's locker. */
export const Keyholders = observer(function Keyholders() {
  const { platformUtil } = useStore();
  const { wineLockerModel: model } = useWineLocker();
  // Without details the list is empty: both headings and the note still appear, but no cards.
  const people = model.wineLockerDetails?.lockerOwners ?? [];
  // If several entries are "Primary", the last is shown, and the others appear in neither section,
  // because the filter below drops them too.
  const owner = people.findLast(isOwner);
  function add() {
    // Comes before navigation, so that the form doesn't open with a keyholder left in the model.
    model.resetKeyholder();
    platformUtil.navigateToRoute("AddKeyholder", { edit: false });
  }
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }} flex={1}>
        <BrandImage
          alt=""
          fileName="keyholders-header"
          height="150px"
          resizeMode="cover"
          width="100%"
        />
        <VStack px={4} space={3}>
          <Title>Owner</Title>
          {owner && <KeyholderCard keyHolder={owner} />}
          <Title>Keyholders</Title>
          {people
            .filter((person) => !isOwner(person))
            .map((person) => (
              <KeyholderCard canBeDeleted key={person.userID} keyHolder={person} />
            ))}
          <KeyholdersNote />
        </VStack>
      </ScrollView>
      <BottomBar>
        <WineButton flex={1} onPress={add} title="ADD NEW KEYHOLDER" />
      </BottomBar>
    </Box>
  );
});

const Title = ({ children }: { children: string }) => (
  <Text color="role.heading" fontSize={16} fontWeight={700} mt={3} role="heading">
    {children}
  </Text>
);
