import type { ReactNode, Ref } from "react";
import type { ScrollView } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { KeyboardHidingArea } from "vornix/widgets/inputs/keyboard-hiding-area";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { AuthHeaderText } from "./auth-header";

interface AuthPageProps {
  title?: string;
  /** Explains the form, below its title. */
  text?: string;
  /** The error message of the last attempt. */
  failure?: string;
  footer?: ReactNode;
  scroller?: Ref<ScrollView>;
  children: ReactNode;
}

/** A scrolling page with a form, below an optional title and error message. */
export const AuthPage = (props: AuthPageProps) => {
  const { title, text, failure, footer, scroller, children } = props;
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <FormScrollView contentContainerStyle={{ flexGrow: 1 }} footer={footer} ref={scroller}>
        <KeyboardHidingArea flex={1} pb={6} pt={8} px={5}>
          {title && <Heading text={text} title={title} />}
          <FailureBox text={failure} />
          {children}
        </KeyboardHidingArea>
      </FormScrollView>
    </Box>
  );
};

const Heading = ({ title, text }: { title: string; text?: string }) => (
  <VStack mb={6} space={2}>
    <AuthHeaderText headingLabel={title} />
    {text && (
      <Text
        color="mobileForgotPasswordHeding"
        fontSize={16}
        fontWeight={300}
        lineHeight={24}
        textAlign="center"
      >
        {text}
      </Text>
    )}
  </VStack>
);

export const FailureBox = ({ text }: { text?: string }) =>
  text ? (
    <Box
      accessibilityLiveRegion="polite"
      accessibilityRole="alert"
      bg="loginErrorMessageBg"
      borderColor="loginErrorMessageBorder"
      borderRadius={4}
      borderWidth={1}
      mb={6}
      px={4}
      py={3}
    >
      <Text color="role.text" fontSize={14} lineHeight={20} textAlign="center">
        {text}
      </Text>
    </Box>
  ) : null;
