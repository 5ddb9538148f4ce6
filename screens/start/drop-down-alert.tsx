import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { readableText } from "vornix/core/user/attempt";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useInsets } from "vornix/ui/overlay/use-insets";

const titles = { error: "Error", info: "Info", success: "Success", warning: "Warning" };
const fills = {
  error: "role.error",
  info: "role.dark",
  success: "role.success",
  warning: "role.dark",
} as const;

type AlertType = keyof typeof titles;
const displayTime = 6_000;

const shown = observable.box<{ message: string; type: AlertType } | null>(null, { deep: false });

/**
 * Shows a message at the top of the screen. It closes after some seconds, or when it is pressed.
 */
export function alert(message: string, type: AlertType = "error") {
  runInAction(() => shown.set({ message, type }));
}
const close = () => runInAction(() => shown.set(null));

/** When it mounts, it shows the root store's error, if there is one. */
export const DropDownAlert = observer(function DropDownAlert() {
  const store = useStore();
  const { top } = useInsets();
  const content = shown.get();

  useEffect(() => {
    if (!store.error) return;
    alert(readableText(store.error));
    store.clearError();
  }, [store]);

  useEffect(() => {
    if (!content) return;
    const timer = setTimeout(close, displayTime);
    return () => clearTimeout(timer);
  }, [content]);

  const { message, type } = content ?? { message: "", type: "info" as const };
  return (
    <Overlay isBlocking={false} isOpen={content !== null}>
      <Pressable
        accessibilityLiveRegion="assertive"
        bg={fills[type]}
        left={0}
        onPress={close}
        pb={4}
        position="absolute"
        pt={`${top + 16}px`}
        px={5}
        right={0}
        role="alert"
        top={0}
      >
        <Text color="white" fontWeight="700">
          {t(`text.alert.${type}`, titles[type])}
        </Text>
        <Text color="white" mt={1}>
          {message}
        </Text>
      </Pressable>
    </Overlay>
  );
});
