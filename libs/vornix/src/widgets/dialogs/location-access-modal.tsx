/*
 * Asks the user to turn on location, with a main button and two smaller ones side by side. The
 * buttons get their props from `choice`, which ties a title to the caller's action and to an
 * analytics event. The dialog never closes itself: `AppModal` gets no close callback, so an action
 * has to make the caller clear `displayModal`. The content sits in a scroll view that may shrink,
 * which keeps the buttons reachable when long texts don't fit the screen.
 */
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "../brand/brand-image";
import { AppModal } from "./app-modal";

/**
 * The actions are required, while texts and titles have defaults. A default replaces only an
 * undefined value, so an empty string is kept as it is.
 */
interface LocationAccessModalProps {
  displayModal: boolean;
  heading?: string;
  body?: string;
  primaryButtonTitle?: string;
  primaryButtonAction: () => void;
  leftSubButtonTitle?: string;
  leftSubButtonAction: () => void;
  rightSubButtonTitle?: string;
  rightSubButtonAction: () => void;
  /** The name of a brand picture. An empty name hides the picture. */
  imageName?: string;
}

const defaultBody =
  "Pricing and availability may differ based on the location. Select a location to see the local menu.";

export function LocationAccessModal(props: LocationAccessModalProps) {
  const { heading = "Turn on Location", body = defaultBody } = props;
  // The default stands in for undefined alone. That is why an empty name can hide the picture.
  const { imageName = "location-access-modal-icon" } = props;
  const { platformUtil, user } = useStore();
  // Picks the picture size. A window height of 751 gives 153px by 165px (height by width), while
  // exactly 750 still gives 125px by 130px. The hook renders again when the window changes, as on
  // rotation.
  const isTall = useWindowDimensions().height > 750;

  // Builds the props that a button spreads, so the label on the button and the title in its event
  // can't differ. A caller's own title, translated or not, is therefore what analytics receives.
  const choice = (title: string, act: () => void) => ({
    children: title,
    onPress() {
      // The action runs first, so the status in the event is the one read right after it returns.
      // An action that throws leaves no event, and one that goes on asynchronously is not waited
      // for.
      act();
      platformUtil.dispatchEvent("AnalyticsEvent", "locationPermission", {
        LocationService: user.getLocationServiceStatus(),
        LocationServiceType: title,
      });
    },
  });
  // `flex: 1` gives both small buttons an equal share of the row, which keeps the divider in the
  // middle whatever the titles are. `as const` keeps the literal types that the props of `Button`
  // ask for.
  const small = { flex: 1, bg: "transparent", variant: "ghost" } as const;
  const action = { color: "secondary.300", textTransform: "uppercase" } as const;
  return (
    <AppModal
      accessibilityLabel={heading}
      avoidKeyboard
      displayModal={props.displayModal}
      radiusValue={28}
    >
      <ScrollView
        bounces={false}
        flexGrow={0}
        flexShrink={1}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ alignItems: "center", padding: 24 }}
      >
        {imageName ? (
          <BrandImage
            fileName={imageName}
            height={isTall ? "153px" : "125px"}
            resizeMode="contain"
            width={isTall ? "165px" : "130px"}
          />
        ) : null}
        <Text
          color="locationModalHeadingColor"
          fontSize={22}
          mt={4}
          role="heading"
          textAlign="center"
        >
          {heading}
        </Text>
        <Text color="locationModalBodyDataColor" mt={3} textAlign="center">
          {body}
        </Text>
        <Button
          bg="secondary.300"
          mt={6}
          radiusValue={8}
          variant="borderRadiusValue"
          width="100%"
          {...choice(props.primaryButtonTitle ?? "turn on location", props.primaryButtonAction)}
          _text={{ color: "white", textTransform: "uppercase" }}
        />
        <HStack alignItems="center" mt={3} width="100%">
          <Button
            {...small}
            {...choice(props.leftSubButtonTitle ?? "never", props.leftSubButtonAction)}
            _text={action}
          />
          <Divider
            alignSelf="center"
            bg="locationModalDividerColor"
            height="20px"
            orientation="vertical"
          />
          <Button
            {...small}
            {...choice(props.rightSubButtonTitle ?? "not now", props.rightSubButtonAction)}
            _text={action}
          />
        </HStack>
      </ScrollView>
    </AppModal>
  );
}
