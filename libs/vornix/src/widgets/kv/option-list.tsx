import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ItemList } from "vornix/ui/overlay/item-list";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandIcon } from "../small/brand-icon";
import { DesignToken } from "./design-token";
import { type BoundToField, readField, writeField } from "./form-model";
import { KVContainer } from "./kv-container";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";

export interface KVOption {
  label: string;
  /** The icon's size is in the kit's steps of four points. */
  icon?: { iconName?: IconName; iconSize?: { height: number; width: number } };
}

/** The common props of `KVDropdown` and `KVBottomSheet.List`, besides their options. */
export interface PickerProps extends BoundToField {
  /** Called with the chosen option. If set, the form doesn't store the option. */
  onSelect?: (option: KVOption) => void;
  /** Reports that the guest has started to fill in the form. Not called if `onSelect` is set. */
  dispatchFormStart?: () => void;
}

export const OptionLabel = ({ option: { icon, label } }: { option: KVOption }) => (
  <KVContainer direction="horizontal" flexShrink={1} valign="center">
    {icon?.iconName ? (
      <>
        <BrandIcon
          alt=""
          height={(icon.iconSize?.height ?? 7) * 4}
          iconName={icon.iconName}
          width={(icon.iconSize?.width ?? 7) * 4}
        />
        <KVSpacer orientation="vertical" size="xs" />
      </>
    ) : null}
    <KVText.TextMDark flexShrink={1}>{label}</KVText.TextMDark>
  </KVContainer>
);

const highlighted = { bg: DesignToken.color.DarkFill } as const;

interface OptionListProps extends PickerProps {
  options: readonly KVOption[];
  /** Called after a choice, to close the list. */
  onChosen: () => void;
  rowStyle?: KitProps;
}

export function OptionList(props: OptionListProps) {
  const { options, onSelect, dispatchFormStart, onChosen, rowStyle } = props;
  const chosen = readField<KVOption | null | undefined>(props);

  function choose(option: KVOption) {
    if (onSelect) onSelect(option);
    else {
      dispatchFormStart?.();
      writeField(props, option);
    }
    onChosen();
  }
  return (
    <Box width="100%">
      <ItemList itemRole="radio" role="radiogroup" takesFocus>
        {options.map((option) => (
          <Pressable
            key={option.label}
            _focusVisible={highlighted}
            _hover={highlighted}
            _pressed={highlighted}
            aria-checked={option.label === chosen?.label}
            justifyContent="center"
            minH="44px"
            onPress={() => choose(option)}
            px={3}
            py={2}
            role="radio"
            width="100%"
            {...rowStyle}
          >
            <OptionLabel option={option} />
          </Pressable>
        ))}
      </ItemList>
    </Box>
  );
}
