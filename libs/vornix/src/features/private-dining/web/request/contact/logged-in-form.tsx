import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { usePrivateDining } from "../../use-private-dining";

interface LoggedInFormProps {
  isEditable?: boolean;
  onPress?: () => void;
}

/** A summary of the contact details. */
export const LoggedInForm = observer(function LoggedInForm(props: LoggedInFormProps) {
  const { firstName, lastName, email, phone } = usePrivateDining().privateDiningModel;
  return (
    <HStack
      alignItems="flex-start"
      justifyContent="space-between"
      space={3}
      variant="pd_request_contactDetails_userInfo"
    >
      <VStack flexShrink={1}>
        <Text variant="pd_contactDetails_userInfoName">{`${firstName} ${lastName}`}</Text>
        <Text variant="pd_contactDetails_userInfoExtras">{email}</Text>
        {phone ? <Text variant="pd_contactDetails_userInfoExtras">{phone}</Text> : null}
      </VStack>
      {props.isEditable ? (
        <Pressable
          _pressed={{ opacity: 0.6 }}
          accessibilityLabel="Edit Contact Details"
          onPress={props.onPress}
          {...extraTouchArea(12)}
        >
          <Text variant="pd_request_eventDetails_locationChange">EDIT</Text>
        </Pressable>
      ) : null}
    </HStack>
  );
});
