import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/create-pressable";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface LocationListItemButtonProps {
  buttonLabel: string;
  /** The button's name in the analytics reports. */
  trackedAs?: string;
  onPressAction?: PressableProps["onPress"];
  /** The page that a press opens. `onPressAction` then isn't called. */
  link?: string;
  buttonProps?: Omit<PressableProps, "onPress" | "children">;
  textProps?: StyleRecord;
}

const withScheme = (link: string, scheme: string) =>
  /^https?:\/\//i.test(link) ? link : `${scheme}://${link}`;
const slots = "components.Button.variants";

export const useCardRadius = () => useToken<number>(slots, "locationListItemButtonBorderRadius", 6);

export function useButtonText(own?: StyleRecord): StyleRecord {
  const slot = useToken<StyleRecord>(slots, "locationListItemButton");
  return {
    color: "white",
    fontFamily: "body",
    fontSize: 13,
    fontWeight: 400,
    letterSpacing: -0.3,
    m: 0,
    noOfLines: 2,
    textAlign: "center",
    textTransform: "uppercase",
    ...own,
    ...slot?._text,
  };
}

export function LocationListItemButton(props: LocationListItemButtonProps) {
  const { buttonLabel, trackedAs, onPressAction, link, buttonProps, textProps } = props;
  const { platformUtil } = useStore();
  const scheme = useIsPhoneApp() ? "http" : "https";
  const button = (
    <Button
      bg="secondary.300"
      borderRadius={useCardRadius()}
      minHeight="44px"
      px={1}
      variant="unstyled"
      width="100%"
      {...buttonProps}
      _text={useButtonText(textProps)}
      onPress={link ? () => void platformUtil.openLink(withScheme(link, scheme)) : onPressAction}
    >
      {buttonLabel}
    </Button>
  );
  return trackedAs ? <TrackComp dataLinkInfo={trackedAs}>{button}</TrackComp> : button;
}
