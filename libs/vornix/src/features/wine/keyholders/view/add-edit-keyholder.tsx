import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { BottomBar } from "../../parts/bottom-bar";
import { FormField, nameField } from "../../parts/form-field";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { KeyholdersNote } from "./keyholders-note";

interface AddEditKeyholderProps {
  edit?: boolean;
  /** The keyholder to change or to remove. */
  userId?: string;
}

const fields = ["keyHolderFirstName", "keyHolderLastName", "keyHolderEmail"] as const;

/** The form that adds, changes or removes a keyholder of the guest's locker. */
export const AddEditKeyholder = observer(function AddEditKeyholder(props: AddEditKeyholderProps) {
  const { edit = false, userId = "" } = props;
  const { wineLockerModel: model } = useWineLocker();
  const [hasSeenEmail, setHasSeenEmail] = useState(false);
  const { errors } = model;
  const name = (field: "keyHolderFirstName" | "keyHolderLastName") => ({
    ...nameField,
    error: model[field] ? errors[field] : undefined,
    onChangeText(text: string) {
      model[field] = removeSpecialCharactersFormName(text);
    },
    value: model[field] ?? "",
  });
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <FormScrollView
        contentContainerStyle={{ padding: 16 }}
        footer={edit ? <ChangeButtons userID={userId} /> : <AddButton />}
      >
        <Text color="role.muted" fontSize={13} textAlign="right">
          *All fields are required
        </Text>
        <VStack space={6} mt={6}>
          <FormField autoComplete="given-name" label="First Name" {...name("keyHolderFirstName")} />
          <FormField autoComplete="family-name" label="Last Name" {...name("keyHolderLastName")} />
          <FormField
            autoCapitalize="none"
            autoComplete="email"
            error={hasSeenEmail && errors.keyHolderEmail}
            isRequired
            keyboardType="email-address"
            label="Email"
            onChangeText={(text) => {
              model.keyHolderEmail = text;
              setHasSeenEmail(true);
            }}
            onInputBlur={() => setHasSeenEmail(true)}
            returnKeyType="go"
            selectTextOnFocus
            value={model.keyHolderEmail ?? ""}
          />
        </VStack>
        <KeyholdersNote />
      </FormScrollView>
    </Box>
  );
});

/** Returns a function that shows a confirmation and clears the form. */
function useDone() {
  const { platformUtil } = useStore();
  const { wineLockerModel: model } = useWineLocker();
  return (heading: string, message: string) => {
    platformUtil.navigateToRoute("WineLockerConfirmation", { heading, message });
    model.resetKeyholder();
  };
}

const AddButton = observer(function AddButton() {
  const store = useWineLocker();
  const { updatingKeyHolder, errors } = store.wineLockerModel;
  const { once } = useSubmitLock();
  const showDone = useDone();
  async function add() {
    await store.addKeyholder({ message: "" });
    showDone("Keyholder Added", "You have successfully added a keyholder for your wine locker.");
  }
  return (
    <BottomBar>
      <WineButton
        flex={1}
        isBusy={updatingKeyHolder}
        isDisabled={updatingKeyHolder || fields.some((field) => errors[field])}
        onPress={() => once(add)}
        title="ADD KEYHOLDER"
      />
    </BottomBar>
  );
});

const ChangeButtons = observer(function ChangeButtons({ userID }: { userID: string }) {
  const store = useWineLocker();
  const { updatingKeyHolder: isDisabled } = store.wineLockerModel;
  const { once } = useSubmitLock();
  const showDone = useDone();
  async function remove() {
    await store.removeKeyholder({ userID });
    showDone(
      "Keyholder Removed",
      "You have successfully removed a keyholder from your wine locker.",
    );
  }
  async function update() {
    await store.updateKeyholder({ userID });
    showDone("Keyholder Updated", "You have successfully updated keyholder for your wine locker.");
  }
  return (
    <BottomBar>
      <WineButton
        flex={1}
        isDisabled={isDisabled}
        isOutlined
        onPress={() => once(remove)}
        title="DELETE"
      />
      <WineButton flex={1} isDisabled={isDisabled} onPress={() => once(update)} title="UPDATE" />
    </BottomBar>
  );
});
