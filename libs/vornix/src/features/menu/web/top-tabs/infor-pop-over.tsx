import { type ReactElement, type Ref, useEffect } from "react";
import type { View } from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { InfoTooltip } from "../../browse/guest-picks/guest-popover";

/** By then the guest has read it, or doesn't want to. */
const readingTime = 7_500;

interface InforPopOverProps {
  isOpen: boolean;
  close: () => void;
  /** Draws the link that it explains. */
  triggerContent: (ref: Ref<View>) => ReactElement;
}

/** Explains the guest picks for some seconds. */
export function InforPopOver({ isOpen, close, triggerContent }: InforPopOverProps) {
  const latestClose = useLatest(close);
  useEffect(() => {
    if (!isOpen) return;
    const end = new AbortController();
    const leave = () => latestClose.current();
    const timer = setTimeout(leave, readingTime);
    // Guests who scroll want to see the dishes, and meanwhile the page stands still.
    for (const move of ["wheel", "touchmove"])
      addEventListener(move, leave, { signal: end.signal });
    return () => {
      clearTimeout(timer);
      end.abort();
    };
  }, [isOpen, latestClose]);
  return (
    <Popover hasArrow isOpen={isOpen} onClose={close} trigger={({ ref }) => triggerContent(ref)}>
      <PopoverContent accessibilityLabel="Picked for you" overflow="hidden">
        <InfoTooltip />
      </PopoverContent>
    </Popover>
  );
}
