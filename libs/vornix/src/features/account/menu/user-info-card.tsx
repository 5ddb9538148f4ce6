/*
 * Shows the guest's picture, name, masked e-mail address and masked phone number beside an edit
 * button, whose action the parent supplies. The values are read from the store's profile during
 * render, so the observer redraws the card when the profile changes.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { getMaskedEmail, getMaskedMobileNumber } from "vornix/foundation/masking";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { ProfilePicture } from "../profile/profile-picture";

/** The signed-in guest's name and contact details, with a button to edit them. */
export const UserInfoCard = observer(function UserInfoCard(props: {
  onUserInfoCardAction: () => void;
}) {
  const { userProfile } = useStore().user;
  // The empty object stands in while there is no profile. The name is then an empty string, and
  // with only a first name the filter below avoids a trailing space.
  const { firstName, lastName, login, defaultPhone } = userProfile ?? {};
  // The number is formatted first and masked afterwards. Without a number, the whole line is left
  // out.
  const phone = defaultPhone?.phoneNumber;
  return (
    <HStack alignItems="center" px={4} py={5} space={4} variant="myAccount_userInfoCard_container">
      <ProfilePicture />
      <VStack flex={1}>
        <Text variant="myAccount_userInfoCard_name">
          {[firstName, lastName].filter(Boolean).join(" ")}
        </Text>
        <Text fontWeight={400} noOfLines={1} variant="myAccount_userInfoCard_email">
          {getMaskedEmail(login)}
        </Text>
        {phone ? (
          <Text fontWeight={400} variant="myAccount_userInfoCard_mobileNumber">
            {getMaskedMobileNumber(formatPhoneNumber(phone))}
          </Text>
        ) : null}
      </VStack>
      <Pressable
        accessibilityLabel="Edit your profile"
        accessibilityRole="button"
        onPress={props.onUserInfoCardAction}
        {...extraTouchArea(12)}
      >
        <Text variant="myAccount_userInfoCard_editLabel">{edit}</Text>
      </Pressable>
    </HStack>
  );
});

/**
 * May stand below the component, because it is read only when the card renders, after the module
 * has loaded.
 */
const edit = "EDIT";
