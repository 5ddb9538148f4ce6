import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import type { View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useDismiss } from "vornix/widgets/kv/use-dismiss";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { usePrivateDining } from "../use-private-dining";
import type { CurrentRoute } from "./navigation-bar";

/** The drop-down menu of the pages about private dining, for narrow windows. */
export const MenuDropdown = observer(function MenuDropdown({ currentRoute }: CurrentRoute) {
  const { tabsItemList } = usePrivateDining().privateDiningModel;
  const [isExpanded, setIsExpanded] = useState(false);
  const box = useRef<View>(null);
  const close = () => setIsExpanded(false);
  useDismiss(box, isExpanded, close);
  const current = tabsItemList.find(({ path }) => path === currentRoute);
  return (
    <Box
      accessibilityLabel="Private dining"
      ref={box}
      role="navigation"
      variant="pd_landing_menuDropdown"
    >
      <Pressable
        accessibilityLabel={`Pages, ${current?.label ?? ""}`}
        aria-expanded={isExpanded}
        direction="row"
        isExpanded={isExpanded}
        minH="48px"
        onPress={() => setIsExpanded(!isExpanded)}
        variant="pd_landing_menuDropdown_summary"
      >
        <Text isActive={isExpanded} variant="pd_landing_dropdown_activeLable">
          {current?.label}
        </Text>
        <ArrowIcon
          direction={isExpanded ? "up" : "down"}
          height={16}
          stroke={isExpanded ? "pdLandingDropdownActive" : "pdLandingDropdownInActive"}
          width={7}
        />
      </Pressable>
      {isExpanded ? (
        // The list covers the page instead of moving it down.
        <Box
          borderBottomWidth={1}
          borderColor="role.line"
          left={0}
          position="absolute"
          right={0}
          shadow={14}
          top="100%"
        >
          {tabsItemList.map((tab) => (
            <Row key={tab.path} {...tab} close={close} isCurrent={tab === current} />
          ))}
        </Box>
      ) : null}
    </Box>
  );
});

interface RowProps {
  label: string;
  path: string;
  isCurrent: boolean;
  close: () => void;
}

function Row({ label, path, isCurrent, close }: RowProps) {
  return (
    <Pressable
      {...useSiteLink(path, { dataLinkInfo: `subheader-${label}`, onPress: close })}
      aria-current={isCurrent ? "page" : undefined}
      bg={isCurrent ? "pdLandingDropdownActive" : "pdLandingDropdownInActive"}
      justifyContent="center"
      minH="48px"
      px={5}
    >
      <Text isActive={!isCurrent} variant="pd_landing_dropdown_activeLable">
        {label}
      </Text>
    </Pressable>
  );
}
