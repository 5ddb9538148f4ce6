import {
  createContext,
  type ReactElement,
  type ReactNode,
  type RefObject,
  use,
  useId,
  useRef,
  useState,
} from "react";
import { View } from "react-native";
import { type BoxProps, createBox } from "../elements/create-box";
import { withLabel } from "../elements/with-label";
import { defineElement, type ElementKind } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { OwnVariant, VariantName } from "../style/style-types";
import { AnchoredPanel, type AnchorPosition } from "./anchored-panel";
import { Backdrop } from "./backdrop";
import { Overlay } from "./overlay";
import { PanelScroll } from "./panel-scroll";
import { contentStyles, splitStyle } from "./split-style";

/** Props for the element that opens the popover. */
interface TriggerProps {
  ref: RefObject<View | null>;
  onPress: () => void;
  "aria-expanded": boolean;
  /**
   * The trigger's id. It names the panel for screen readers, unless the panel has its own label.
   */
  id: string;
}

export interface PopoverProps extends Omit<AnchorPosition, "anchor"> {
  trigger: (props: TriggerProps) => ReactElement;
  children: ReactNode;
  /** Set it together with `onOpen` and `onClose` to control the popover. */
  isOpen?: boolean;
  onOpen?: () => void;
  /** Called when the guest closes the popover. */
  onClose?: () => void;
  /** If false, a press outside closes the popover and also reaches the screen beneath. */
  isBlocking?: boolean;
}

interface PopoverValue {
  anchorPosition: AnchorPosition;
  triggerId: string;
  close: () => void;
}

const PopoverContext = createContext<PopoverValue | null>(null);

export function usePopover(): PopoverValue {
  const popover = use(PopoverContext);
  if (!popover) throw new Error("This belongs inside a Popover.");
  return popover;
}

/** A small panel next to its trigger. */
export function Popover(props: PopoverProps) {
  const { trigger, children, isOpen, onOpen, onClose, isBlocking = true, ...place } = props;
  const anchor = useRef<View>(null);
  const id = useId();
  const [isOpenByItself, setOpenByItself] = useState(false);
  const isShown = isOpen ?? isOpenByItself;
  function open() {
    setOpenByItself(true);
    onOpen?.();
  }
  function close() {
    setOpenByItself(false);
    onClose?.();
  }
  return (
    <>
      {trigger({ ref: anchor, onPress: open, "aria-expanded": isShown, id })}
      <Overlay
        hidesKeyboard={false}
        isBlocking={isBlocking}
        isOpen={isShown}
        onBack={close}
        onPressBeneath={close}
      >
        {isBlocking && <Backdrop color="transparent" onPress={close} />}
        <PopoverContext value={{ anchorPosition: { anchor, ...place }, triggerId: id, close }}>
          {children}
        </PopoverContext>
      </Overlay>
    </>
  );
}

const contentKind = defineElement("PopoverContent", "view", {
  baseStyle: { bg: "white", flexShrink: 1, rounded: "md", shadow: 3 },
});

export function PopoverContent<Name extends VariantName>(
  props: BoxProps & OwnVariant<"PopoverContent", Name>,
) {
  return <PopoverPanel kind={contentKind} {...props} />;
}

/** The panel of a popover, styled as the given kind. Scrolls if its content is too high. */
export function PopoverPanel({ kind, ...props }: BoxProps & { kind: ElementKind }) {
  const { anchorPosition, triggerId } = usePopover();
  const { native, style, fill, label } = useElement(kind, props);
  const { outer, inner } = splitStyle(style, contentStyles);
  return (
    <AnchoredPanel {...anchorPosition} style={outer}>
      <View
        aria-labelledby={props.accessibilityLabel ? undefined : triggerId}
        role="dialog"
        tabIndex={-1}
        {...native}
        style={outer}
      >
        {fill}
        <PanelScroll contentStyle={inner}>{withLabel(props.children, label)}</PanelScroll>
      </View>
    </AnchoredPanel>
  );
}

export const PopoverBody = createBox("PopoverBody", { baseStyle: { px: 3, py: 2.5 } });
