import { type ReactNode, useEffect, useRef, useState } from "react";
import type { View } from "react-native";
import type { IconName } from "vornix/assets/icon-names";
import type { Messages } from "vornix/core/messages/messages";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { moveFocusTo } from "vornix/ui/overlay/focus-and-back";
import { ModalBody, ModalContent, ModalFooter, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { BrandIcon } from "../small/brand-icon";
import { DialogButtons } from "./dialog-buttons";
import { DialogCloseIcon } from "./dialog-close-icon";
import { DialogLines } from "./dialog-lines";
import { DialogueCodeLine } from "./dialogue-code-line";
import { ErrorHTMLContent } from "./error-html-content";
import { LeadTimeChoice } from "./lead-time-choice";
import { ScrollIntoView } from "./scroll-into-view";
import { useRadius } from "./use-radius";

type ShownMessage = Pick<
  Messages,
  | "title"
  | "subTitles"
  | "additionalMessages"
  | "dialogOptions"
  | "dialogueCode"
  | "showDateTimeSelection"
  | "showLeadTimeRadioSelection"
>;

interface ErrorPanelProps extends ShownMessage {
  close: () => void;
  dateTimeForm?: ReactNode;
}

export function ErrorPanel(props: ErrorPanelProps) {
  const { title, subTitles, additionalMessages, dialogOptions: options, dialogueCode } = props;
  const { close, dateTimeForm, showDateTimeSelection, showLeadTimeRadioSelection } = props;
  // The same panel can show the next message. Its new `subTitles` then reset the choice.
  const [choice, setChoice] = useState({ of: subTitles, value: "1" });
  const leadTimeChoice = choice.of === subTitles ? choice.value : "1";
  const panel = useFocusOnChange(subTitles);
  const isApp = useIsPhoneApp();
  const radius = useRadius("errorDialogModalBorderRadius");

  const isWide = options?.iconName && options.secondaryTitle;
  const isLater = showLeadTimeRadioSelection && leadTimeChoice === "2";
  const hasCloseIcon = !isApp && !options?.undismissible;
  return (
    <ModalContent
      accessibilityLabel={title ? undefined : (options?.secondaryTitle ?? subTitles?.[0] ?? "")}
      bg="modalLightBg"
      maxW={{ base: 380, md: isWide ? 420 : 314 }}
      ref={panel}
      rounded={radius}
    >
      {title ? (
        <ModalHeader
          bg={isApp ? undefined : "errorModalHeaderBg"}
          px={hasCloseIcon ? "44px" : 5}
          variant="errorDialogModalHeader"
        >
          <Text
            color="themeTextColor"
            fontSize={title.length > 50 ? 14 : undefined}
            noOfLines={title.length > 50 ? 4 : 2}
            textAlign="center"
            variant="errorDialogBoxTitle"
          >
            {title}
          </Text>
        </ModalHeader>
      ) : null}
      {hasCloseIcon && (
        <DialogCloseIcon
          dialog="error dialog"
          iconName="close"
          onPress={() => {
            options?.closeIconOnClick?.();
            close();
          }}
        />
      )}
      <ModalBody px={isWide ? { base: 5, md: 12 } : 5}>
        {options?.iconName && (
          <Box alignSelf="center" mb={2}>
            <BrandIcon height={60} iconName={options.iconName as IconName} width={60} />
          </Box>
        )}
        {options?.secondaryTitle && (
          <Text color="errorDialogSecondaryText" fontSize={24} fontWeight="bold" textAlign="center">
            {options.secondaryTitle}
          </Text>
        )}
        <ErrorHTMLContent dialogOptions={options} />
        <DialogLines lines={subTitles} />
        <DialogLines lines={additionalMessages} mt={3} />
        {showLeadTimeRadioSelection && (
          <LeadTimeChoice
            onChange={(value) => setChoice({ of: subTitles, value })}
            value={leadTimeChoice}
          />
        )}
        {(showDateTimeSelection || isLater) && (
          <ScrollIntoView isWanted={isLater}>{dateTimeForm}</ScrollIntoView>
        )}
      </ModalBody>
      <ModalFooter>
        <DialogButtons
          close={close}
          dialog="error dialog"
          leadTimeChoice={leadTimeChoice}
          options={options}
          plainButton={{ variant: "ErrorDialogOKButton" }}
        />
        <DialogueCodeLine code={dialogueCode} />
      </ModalFooter>
    </ModalContent>
  );
}

/** Focuses the panel when the next message replaces the shown one, so that screen readers read it. */
function useFocusOnChange(message: unknown) {
  const panel = useRef<View>(null);
  const shown = useRef(message);
  useEffect(() => {
    if (shown.current !== message && panel.current) moveFocusTo(panel.current);
    shown.current = message;
  }, [message]);
  return panel;
}
