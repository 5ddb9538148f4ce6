import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";

const initial = (name?: string) => name?.trim().charAt(0).toUpperCase() ?? "";

/** The guest's initials on a round ground. */
export const DisplayImage = observer(function DisplayImage() {
  const { firstName, lastName } = useStore().user.userProfile ?? {};
  return (
    <Center
      bg="homeScreenHeaderAvatarBg"
      borderColor="homeScreenLoginBorderColor"
      borderWidth={1}
      boxSize="39px"
      rounded="full"
    >
      <Text color="secondary200Mobile" fontSize={14} fontWeight={500}>
        {initial(firstName) + initial(lastName)}
      </Text>
    </Center>
  );
});
