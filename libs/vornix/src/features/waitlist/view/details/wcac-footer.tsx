import { Fragment } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { stickyAtBottom } from "vornix/widgets/layout/window-position";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useFollow } from "vornix/widgets/tracking/use-follow-link";
import { externalLinkProps } from "../directions";

interface WCACFooterProps {
  isEditWaitlistEnabled: boolean;
  editWaitList?: () => void;
  /** The path of the edit page on the site. Replaces `editWaitList`. */
  editPath?: string;
  leaveTheLine: () => void;
  showShareButton?: boolean;
  shareStatus?: () => void;
  isPdfMenuEnabled: boolean;
  pdfMenuUrl?: string | null;
  /** The screen's bottom inset. */
  bottom?: number;
}

interface Action extends Pick<PressableProps, "href" | "hrefAttrs" | "onPress" | "role"> {
  icon: IconName;
  label: string;
  trackedAs?: string;
}

/** The footer with the actions for an entry or a visit. */
export function WCACFooter(props: WCACFooterProps) {
  const { platformUtil } = useStore();
  const canShare = useIsPhoneApp() || Boolean(navigator.share);
  const follow = useFollow();
  const { editPath, editWaitList } = props;
  const actions: (Action | false)[] = [
    props.isEditWaitlistEnabled && {
      icon: "jwc-edit-icon",
      label: t("text.joinwaitlistconf.editwaitlist", "Edit Waitlist"),
      href: editPath,
      onPress: (event) => (editPath ? follow(event as never, editPath) : editWaitList?.()),
      role: editPath ? "link" : "button",
      trackedAs: "edit waitlist cta",
    },
    {
      icon: "remote-checkin-leave-queue",
      label: t("text.joinwaitlistconf.leavetheline", "Leave the line"),
      onPress: props.leaveTheLine,
    },
    Boolean(props.showShareButton && canShare) && {
      icon: "remote-checkin-share-status",
      label: t("text.joinwaitlistconf.sharewaitlist", "Share Status"),
      onPress: props.shareStatus,
      trackedAs: "Share Info | Remote checkin",
    },
    props.isPdfMenuEnabled && {
      icon: "remote-checkin-view-pdf-menu",
      label: t("text.joinwaitlistconf.viewpdfmenu", "View PDF Menu"),
      ...externalLinkProps(platformUtil, props.pdfMenuUrl ?? ""),
    },
  ];
  return (
    <Box
      _web={stickyAtBottom}
      bg="role.card"
      borderColor="role.line"
      borderTopWidth={1}
      pb={`${props.bottom || 5}px`}
    >
      <HStack alignItems="stretch" justifyContent="space-evenly" px={2} py={3}>
        {actions
          .filter((action) => action !== false)
          .map((action, index) => (
            <Fragment key={action.icon}>
              {index > 0 && <Divider alignSelf="center" variant="listItemDivider" />}
              <ActionButton {...action} />
            </Fragment>
          ))}
      </HStack>
    </Box>
  );
}

function ActionButton({ icon, label, trackedAs, ...press }: Action) {
  const button = (
    <Pressable _pressed={{ opacity: 0.6 }} alignItems="center" flex={1} role="button" {...press}>
      <BrandIcon height={28} iconName={icon} width={28} />
      <Text maxWidth="100%" variant="waitListFooterText">
        {label}
      </Text>
    </Pressable>
  );
  return trackedAs ? <TrackComp dataLinkInfo={trackedAs}>{button}</TrackComp> : button;
}
