import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { TrackComp } from "../tracking/track-comp";

const upperCase = { textTransform: "uppercase" } as const;
const underlined = { ...upperCase, color: "secondary.300", textDecoration: "underline" } as const;

interface DialogButtonsProps {
  /** The dialog's name in the app's analytics, such as "error dialog". */
  dialog: string;
  options?: DialogOptions | null;
  close: () => void;
  /** Styles the OK button, which is shown if the options contain no button. */
  plainButton?: PressableProps;
  leadTimeChoice?: string;
}

/**
 * Each button closes the dialog before it calls its callback, because the callback may open the
 * next dialog.
 */
export function DialogButtons(props: DialogButtonsProps) {
  const { dialog, options, close, plainButton, leadTimeChoice } = props;
  const { okBtnText, okBtnOnClick, cancelBtnText, cancelBtnOnClick } = options ?? {};
  if (!okBtnText && !cancelBtnText) {
    return (
      <TrackComp dataLinkInfo={`${dialog} | close ${dialog}`}>
        <Button _text={upperCase} {...plainButton} onPress={close}>
          OK
        </Button>
      </TrackComp>
    );
  }
  const isLink = options?.showCancelCTAAsLink;
  return (
    <>
      {okBtnText && (
        <TrackComp dataLinkInfo={`${dialog} | ${okBtnText}`}>
          <Button
            _text={upperCase}
            onPress={() => {
              close();
              okBtnOnClick?.(leadTimeChoice);
            }}
          >
            {okBtnText}
          </Button>
        </TrackComp>
      )}
      {cancelBtnText && (
        <TrackComp dataLinkInfo={`${dialog} | ${cancelBtnText}`}>
          <Button
            _text={isLink ? underlined : upperCase}
            mt={3}
            onPress={() => {
              close();
              cancelBtnOnClick?.();
            }}
            variant={isLink ? "link" : "solid"}
          >
            {cancelBtnText}
          </Button>
        </TrackComp>
      )}
    </>
  );
}
