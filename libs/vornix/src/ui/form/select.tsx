/*
 * Shows the chosen option in a pressable row and opens the options as a radio group. `row` and
 * `list` are the same for both layouts; the window's breakpoint decides whether a popover or an
 * action sheet holds the list. Whether it is open is state of the component, while the value
 * belongs to the caller. A press on an option goes through `choose`, which closes the list and
 * reports the value if it is new.
 */
import { type ReactNode, type Ref, use, useState } from "react";
import { ScrollView, type View } from "react-native";
import type { PressableProps } from "../elements/create-pressable";
import { Text } from "../elements/text";
import { Actionsheet, ActionsheetContent } from "../overlay/actionsheet";
import { Glyph } from "../overlay/glyph";
import { ItemList } from "../overlay/item-list";
import { Popover, PopoverContent } from "../overlay/popover";
import { defineElement } from "../style/element-kind";
import { KitContext } from "../style/kit-context";
import { State } from "../style/states";
import { type FieldState, useFieldReading, useFieldState } from "./field-context";
import { PressRow } from "./press-row";

const kind = defineElement("Select", "view", {
  defaultProps: { variant: "outline" },
  baseStyle: {
    alignItems: "center",
    borderColor: "gray.300",
    direction: "row",
    gap: 2,
    justifyContent: "space-between",
    minH: "44px",
    px: 3,
    py: 2,
    _disabled: { opacity: 0.5 },
    _expanded: { borderColor: "gray.600" },
    _invalid: { borderColor: "red.600" },
    _text: { flexShrink: 1, fontSize: "md", noOfLines: 1 },
  },
  variants: {
    outline: { borderWidth: 1, rounded: "sm" },
    underlined: { borderBottomWidth: 1, px: 0 },
    unstyled: { minH: null, p: 0 },
  },
});

const itemKind = defineElement("SelectItem", "view", {
  baseStyle: {
    alignItems: "center",
    direction: "row",
    gap: 2,
    justifyContent: "space-between",
    minH: "48px",
    px: 2,
    py: 2,
    _disabled: { opacity: 0.5 },
    _focusVisible: { bg: "gray.100" },
    _hover: { bg: "gray.50" },
    _pressed: { bg: "gray.100" },
    _text: { flexShrink: 1, fontSize: "md" },
  },
});

/**
 * `value` has to be unique among the options. It is the React key and the sole mark of the choice:
 * with duplicates, several rows would be checked and the field would show the label of the first.
 */
export interface SelectOption {
  label: string;
  value: string;
  isDisabled?: boolean;
}

/**
 * A `value` of null, or one that no option has, shows the placeholder.
 */
export interface SelectProps extends Omit<PressableProps, "onPress" | "children">, FieldState {
  options: readonly SelectOption[];
  value: string | null | undefined;
  onChange: (value: string) => void;
  placeholder?: string;
  /** Replaces the arrow. */
  icon?: ReactNode;
}

/** A field that opens a list of options: a popover in wide windows, a sheet in narrow ones. */
export function Select(props: SelectProps) {
  // `_text` is taken out so that the placeholder's grey can go beneath it: a colour from the
  // caller still wins.
  const { options, value, onChange, placeholder, icon, _text, ...field } = props;
  const { isDisabled, isInvalid, isReadOnly } = useFieldState(props);
  const reading = useFieldReading();
  const { breakpoint } = use(KitContext).setting;
  const [isOpen, setIsOpen] = useState(false);
  // The field's measured width, used as the popover's least width, so that the list isn't narrower
  // than its field. It is 0 until the first layout.
  const [width, setWidth] = useState(0);
  const chosen = options.find((option) => option.value === value);
  // Names both the button and the opened list. With the title "State" and the choice "Florida",
  // the button reads "State, Florida"; without a choice, just "State".
  const title = props.accessibilityLabel ?? reading.accessibilityLabel ?? placeholder;
  const close = () => setIsOpen(false);

  // Closes first, so choosing the current option still puts the list away, without a call of
  // `onChange`.
  function choose(next: string) {
    close();
    if (next !== value) onChange(next);
  }
  // A function because the popover passes a ref to its trigger, while the sheet needs none. The
  // order of the props matters: the caller's override those of the `FormControl`, and the ones
  // computed here override both. A read-only field can still be pressed, but its press sets
  // `isOpen` to false. The `states` are bits, which `PressRow` combines with those of touch.
  const row = (ref?: Ref<View>) => (
    <PressRow
      {...reading}
      {...field}
      _text={chosen ? _text : { color: "gray.500", ..._text }}
      accessibilityLabel={[title, chosen?.label].filter(Boolean).join(", ")}
      aria-expanded={isOpen}
      icon={icon ?? <Glyph boxSize="20px" color="gray.600" name="down" />}
      isDisabled={isDisabled}
      kind={kind}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onPress={() => setIsOpen(!isReadOnly)}
      ref={ref}
      role="button"
      states={(isOpen ? State.expanded : 0) | (isInvalid ? State.invalid : 0)}
    >
      {chosen?.label ?? placeholder ?? ""}
    </PressRow>
  );
  // `takesFocus` moves the focus into the list when it opens, so that keys work at once.
  const list = (
    <ItemList itemRole="radio" role="radiogroup" takesFocus>
      {options.map((option) => (
        <PressRow
          key={option.value}
          aria-checked={option.value === value}
          icon={option.value === value && <Glyph boxSize="20px" name="check" />}
          isDisabled={option.isDisabled}
          kind={itemKind}
          onPress={() => choose(option.value)}
          role="radio"
        >
          {option.label}
        </PressRow>
      ))}
    </ItemList>
  );
  // "base" and "sm" are the narrow windows, which get the sheet below.
  if (breakpoint !== "base" && breakpoint !== "sm")
    return (
      <Popover
        isOpen={isOpen}
        offset={4}
        onClose={close}
        placement="bottom left"
        trigger={({ ref }) => row(ref)}
      >
        <PopoverContent accessibilityLabel={title} maxHeight="360px" p={1} minWidth={`${width}px`}>
          {list}
        </PopoverContent>
      </Popover>
    );
  // The visible title is hidden from screen readers because the sheet already carries it as its
  // label. Turning off `alwaysBounceVertical` keeps a list that fits from bouncing on iOS.
  return (
    <>
      {row()}
      <Actionsheet isOpen={isOpen} onClose={close}>
        <ActionsheetContent accessibilityLabel={title}>
          {title && (
            <Text aria-hidden color="gray.600" px={2} py={2}>
              {title}
            </Text>
          )}
          <ScrollView alwaysBounceVertical={false}>{list}</ScrollView>
        </ActionsheetContent>
      </Actionsheet>
    </>
  );
}
