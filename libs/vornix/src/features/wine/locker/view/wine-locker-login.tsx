import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";

/** Asks a guest to sign in to their locker. */
export function WineLockerLogin() {
  const { user } = useStore();
  const { once } = useSubmitLock();
  const { bottom } = useInsets();
  const logIn = useLogIn();
  return (
    <Box bg="role.dark" flex={1}>
      <Box bottom={0} left={0} position="absolute" right={0} top={0}>
        <BrandImage
          alt=""
          fileName="winelocker-landing"
          height="100%"
          resizeMode="cover"
          width="100%"
        />
      </Box>
      <ScrollView
        bounces={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: "flex-end" }}
        showsVerticalScrollIndicator={false}
      >
        <VStack pb={`${bottom + 32}px`} px={4} space={4}>
          <Text color="landingHeading" fontSize={18} lineHeight={26} mb={2} textAlign="center">
            If you are already a Wine Locker Member, please sign in.
          </Text>
          <FullButton
            buttonProps={{ bg: "landingLoginButtonBg" }}
            onPress={() => once(logIn)}
            title="LOG IN"
          />
          <FullButton
            buttonProps={{ borderColor: "landingLoginButtonBorder", borderWidth: 1 }}
            onPress={() => once(() => user.doLogin(true))}
            title="CREATE AN ACCOUNT"
          />
        </VStack>
      </ScrollView>
    </Box>
  );
}

interface FullButtonProps {
  onPress?: () => void;
  title?: string;
  buttonProps?: PressableProps & KitProps;
  textProps?: TextProps;
}

/** A button as wide as its container. */
export const FullButton = ({ onPress, title = "", buttonProps, textProps }: FullButtonProps) => (
  <Pressable
    accessibilityRole="button"
    alignItems="center"
    onPress={() => onPress?.()}
    width="100%"
    {...buttonProps}
  >
    <Text color="landingLoginButtonText" fontSize={18} fontWeight={400} my="15px" {...textProps}>
      {title.toUpperCase()}
    </Text>
  </Pressable>
);
