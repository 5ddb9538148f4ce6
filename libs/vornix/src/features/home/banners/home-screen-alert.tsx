import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { readAlert } from "./read-alert";

interface HomeScreenAlertProps {
  message: string;
  link: unknown;
}

const isLink = (value: unknown): value is { name: string; url: string } =>
  typeof value === "object" && value !== null && "name" in value && "url" in value;

const ground = {
  linearGradient: {
    colors: ["homeScreenAlertBackgroundGradientOne", "homeScreenAlertBackgroundGradientTwo"],
    start: [0, 0],
    end: [1, 0],
  },
} as const;

/** An alert over the home screen, which the guest can close. */
export const HomeScreenAlert = observer(function HomeScreenAlert(props: HomeScreenAlertProps) {
  const { user, platformUtil } = useStore();
  const isLow = useWindowDimensions().height < 750;
  const { top } = useInsets();
  const { heading, body } = useMemo(() => readAlert(props.message), [props.message]);
  const { link } = props;
  const icon = isLow ? 20 : 25;
  function close() {
    user.showHomeScreenAlert = false;
    user.isHomeScreenAlertClosed = true;
  }
  return (
    <Box
      alignSelf="center"
      bg={ground}
      pl={4}
      position="absolute"
      pr="44px"
      py={3}
      radiusValue={8}
      role="alert"
      shadow={5}
      space={2}
      top={`${top + 8}px`}
      variant="borderRadiusValue"
      width="90%"
    >
      {heading ? (
        <Box space={2} variant="homeScreenAlertHeadingWrapper">
          <BrandIcon height={icon} iconName="info-circle-white" width={icon} />
          <Text
            color="homeScreenCardTextColor"
            flexShrink={1}
            fontSize={isLow ? 14 : 16}
            fontWeight={500}
          >
            {heading}
          </Text>
        </Box>
      ) : null}
      {body ? (
        <Text color="homeScreenCardTextColor" fontSize={isLow ? 12 : 14} fontWeight={300}>
          {body}
        </Text>
      ) : null}
      {isLink(link) && (
        <Text
          color="role.onDark"
          fontSize={14}
          onPress={() => void platformUtil.openLink(link.url)}
          underline
        >
          {link.name}
        </Text>
      )}
      <IconButton
        iconName="white-cross-new"
        iconSize={icon - 4}
        label="Close"
        onPress={close}
        position="absolute"
        right={0}
        top={0}
      />
    </Box>
  );
});
