import { useWindowDimensions } from "react-native";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useFollow } from "vornix/widgets/tracking/use-follow-link";

interface ActionButtonProps {
  children: string;
  onPress?: () => unknown;
  /** The page that the button opens on the site. */
  href?: string;
  disabled?: boolean;
  trackedAs: string;
  /** Uses the style of the large order button, and the full width. */
  isWide?: boolean;
  /** The button's variant in the theme, ignored if `isWide` is set. */
  variant?: VariantName;
}

/** In the app, two buttons fit into a row unless `isWide` is set. */
function useWidth(isWide?: boolean) {
  const { width } = useWindowDimensions();
  return useIsPhoneApp() && !isWide ? `${width / 2 - 21}px` : "100%";
}

/** A button of the restaurant's page. */
export function ActionButton(props: ActionButtonProps) {
  const { children, disabled, isWide, trackedAs } = props;
  const { isBusy, once } = useSubmitLock();
  const follow = useFollow();
  const href = useIsPhoneApp() ? undefined : props.href;
  const [button, label]: VariantName[] = isWide
    ? [
        "restaurantDetails_OrderButtonSection_OrderNowButton",
        "restaurantDetails_OrderButton_LabelText",
      ]
    : [
        props.variant ?? "restaurantDetails_ActionButtons_ViewMenuButton",
        "restaurantDetails_ActionButtons_CTAButtonLabelText",
      ];
  return (
    <TrackComp dataLinkInfo={trackedAs}>
      <Pressable
        _pressed={{ opacity: 0.7 }}
        accessibilityLabel={children}
        alignItems="center"
        disabled={disabled}
        justifyContent="center"
        href={href}
        hrefAttrs={/^http/.test(href ?? "") ? { rel: "noopener", target: "_blank" } : undefined}
        minHeight="52px"
        my={0}
        onPress={(event) => (href ? follow(event as never, href) : once(() => props.onPress?.()))}
        px={2}
        py={1}
        role={href ? "link" : "button"}
        variant={button}
        width={useWidth(isWide)}
      >
        {isBusy ? (
          <Spinner
            color={isWide ? "orderFromHereButtonTextColor" : "amenitiesActionButtonsColor"}
            size="sm"
          />
        ) : (
          <Text py={0} variant={label}>
            {children}
          </Text>
        )}
      </Pressable>
    </TrackComp>
  );
}
