import { useStore } from "vornix/core/use-store";
import { appendProtocolToLink } from "vornix/foundation/links";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/create-pressable";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { webToMobileSite } from "vornix/widgets/layout/web-addresses";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useIsByState } from "../use-is-by-state";
import { useButtonText, useCardRadius } from "./location-list-item-button";

interface MenuButtonProps extends Pick<PressableProps, "onPress" | "variant"> {
  label?: string;
}

function MenuButton({ label = "VIEW MENU", ...props }: MenuButtonProps) {
  const { color: _, ...text } = useButtonText();
  return (
    <TrackComp dataLinkInfo="location list item | view menu">
      <Button
        borderRadius={useCardRadius()}
        m={0}
        minHeight="44px"
        px={1}
        py={0}
        width="100%"
        {...props}
        _text={text}
      >
        {label}
      </Button>
    </TrackComp>
  );
}

interface ViewMenuProps {
  restStaticMenuLink: string;
  isInternational?: boolean;
}

/** The button that opens the link to a restaurant's menu. */
export function ViewMenu({ restStaticMenuLink, isInternational }: ViewMenuProps) {
  const { platformUtil } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const link = isPhoneApp ? webToMobileSite(restStaticMenuLink) : restStaticMenuLink;
  return (
    <MenuButton
      label={isInternational ? t("restsearch.internationalctalink", "MORE DETAILS") : undefined}
      onPress={() => void platformUtil.openLink(appendProtocolToLink(link))}
      variant={useIsByState() ? "viewMenuBtnExternalLink" : "orderOnlineBtnExternalLink"}
    />
  );
}

/** The button for a menu that the caller opens. */
export const ViewMenuBtn = ({ onPress }: Pick<PressableProps, "onPress">) => (
  <MenuButton onPress={onPress} variant={useIsByState() ? "viewMenuBtn" : "orderOnlineBtn"} />
);
