import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface LocationInfographicProps {
  bodyData?: string;
  /** Reduces the space below the message. */
  buttonCloseToBody?: boolean;
}

interface LocationInfographicLoginProps extends LocationInfographicProps {
  primaryButtonText?: string;
  primaryButtonAction?: () => void;
}

const defaultBody = "Your Favorites and Recent Location would show up here for easy access.";

const Frame = observer(function Frame({ children }: { children: ReactNode }) {
  const { showBgCoverImage } = useMenuList().menuListModel;
  const ground = showBgCoverImage ? "transparent" : "locationInfographicLoginBackgroundColor";
  return (
    <ScrollView
      alwaysBounceVertical={false}
      bg={ground}
      contentContainerStyle={{
        alignItems: "center",
        flexGrow: 1,
        justifyContent: "center",
        padding: 32,
      }}
      flex={1}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
});

const Message = ({ bodyData = defaultBody }: LocationInfographicProps) => (
  <Text
    color="locationInfographicModalTextColor"
    fontSize={16}
    fontWeight={300}
    maxWidth="320px"
    mt={8}
    textAlign="center"
  >
    {bodyData}
  </Text>
);

/** A message with an icon. */
export const LocationInfographic = (props: LocationInfographicProps) => (
  <Frame>
    <BrandIcon alt="" height={112} iconName="search-location" width={104} />
    <Message {...props} />
  </Frame>
);

/** A message with a picture and a button such as "LOGIN". */
export const LocationInfographicLogin = observer(function LocationInfographicLogin(
  props: LocationInfographicLoginProps,
) {
  const { buttonCloseToBody, primaryButtonText = "LOGIN", primaryButtonAction } = props;
  const { user } = useStore();
  return (
    <Frame>
      <BrandImage
        alt=""
        fileName="locations-infographic"
        height="104px"
        resizeMode="contain"
        width="112px"
      />
      <Message {...props} />
      <Box alignItems="center" mt={buttonCloseToBody ? 9 : 12} width="100%">
        <Button onPress={() => primaryButtonAction?.()} variant="locationsInfographicLoginButton">
          {primaryButtonText}
        </Button>
      </Box>
      {!user.isLoggedIn && (
        <HStack alignItems="center" mt={4} space={1}>
          <Text color="role.text" fontSize={14}>
            {t("text.locationsearch.mylocations.donthaveanaccount", "Don't have an account?")}
          </Text>
          <Pressable
            justifyContent="center"
            minHeight="44px"
            onPress={() => void user.doLogin(true)}
            role="link"
          >
            <Text color="secondary.300" fontSize={16}>
              {t("text.locationsearch.mylocations.signup", "Sign up")}
            </Text>
          </Pressable>
        </HStack>
      )}
    </Frame>
  );
});
