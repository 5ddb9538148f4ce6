/*
 * Renders one person of a wine locker and, where the caller allows it, lets the guest remove that
 * person. KeyholderCard formats the data it is given and mounts DeleteButton, which holds the open
 * state of its own confirmation dialog. A press on Delete merely opens the dialog; YES runs the
 * removal through the submit lock, and success closes the dialog and opens the confirmation route.
 */
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import type { LockerDetails } from "../../locker/wine-locker-model";
import { useWineLocker } from "../../use-wine";

/**
 * NonNullable strips null and undefined from the list, since `[number]` can't index a type that
 * may be either.
 */
export type Keyholder = NonNullable<LockerDetails["lockerOwners"]>[number];

interface KeyholderCardProps {
  keyHolder: Keyholder;
  canBeDeleted?: boolean;
  /** Not used, but the group's own pages may pass it. */
  navigation?: unknown;
}

/** The card of the locker's owner or of a keyholder. */
export function KeyholderCard({ keyHolder, canBeDeleted }: KeyholderCardProps) {
  const { firstName, lastName, email, consumeCount = 0 } = keyHolder;
  // A missing part is dropped before joining, so a last name alone gets no leading space; with
  // both missing the name is empty.
  const name = [firstName, lastName].filter(Boolean).join(" ");
  return (
    <HStack alignItems="flex-start" bg="background.100" pl={4} py={4}>
      <VStack flex={1} space={1}>
        <Text color="role.heading" fontSize={18} fontWeight={700}>
          {name}
        </Text>
        <Text color="role.body" fontSize={14}>
          {email}
        </Text>
        <Text color="role.body" fontSize={14}>{`Consumed: ${consumeCount} Bottle`}</Text>
      </VStack>
      {canBeDeleted && <DeleteButton name={name} userID={keyHolder.userID} />}
    </HStack>
  );
}

/**
 * A component of its own, so cards that can't be deleted create no dialog or lock state.
 */
function DeleteButton({ name, userID }: { name: string; userID: string }) {
  const { platformUtil } = useStore();
  const store = useWineLocker();
  const { isBusy, once } = useSubmitLock();
  const [isAsking, setIsAsking] = useState(false);
  async function remove() {
    await store.removeKeyholder({ userID });
    // Runs after the removal has resolved: if it rejects, the dialog stays open and no success
    // page appears.
    setIsAsking(false);
    platformUtil.navigateToRoute("WineLockerConfirmation", {
      heading: "Keyholder Removed",
      message: "You have successfully removed a keyholder from your wine locker.",
    });
  }
  return (
    <>
      <Pressable
        accessibilityLabel={`Delete ${name}`}
        accessibilityRole="button"
        height="44px"
        justifyContent="center"
        mt="-10px"
        onPress={() => setIsAsking(true)}
        px={4}
      >
        <Text color="background.400" fontSize={14} fontWeight={600}>
          Delete
        </Text>
      </Pressable>
      <ConfirmationModal
        bodyText="Are you sure want to delete the keyholder?"
        cancelCTAText="NO"
        confirmCTAText="YES"
        disableCancelCTA={isBusy}
        isOpen={isAsking}
        onCancelCTA={() => setIsAsking(false)}
        onConfirmCTA={() => once(remove)}
        showSpinner={isBusy}
      />
    </>
  );
}
