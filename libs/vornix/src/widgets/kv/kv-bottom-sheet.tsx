/*
 * Ties sheets to fields of a form. The plain sheet leaves its open state to the caller, while the
 * list keeps that state itself: a press on its `OptionField` opens the sheet, and a choice in
 * `OptionList` closes it. Both register an element with the model under `keyName`.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { DesignToken } from "./design-token";
import { FieldFrame } from "./field-frame";
import { type BoundToField, useFieldRef } from "./form-model";
import { OptionField } from "./option-field";
import { type KVOption, OptionList, type PickerProps } from "./option-list";
import type { TextRecord } from "./resource-text";
import { SheetFrame, type SheetFrameProps } from "./sheet-frame";

/**
 * The frame's props, `isOpen` and `onClose` among them, are passed on unchanged.
 */
interface KVBottomSheetProps extends BoundToField, SheetFrameProps {}

/** A sheet that belongs to a field of a form. */
const Sheet = observer(function KVBottomSheet({ model, keyName, ...frame }: KVBottomSheetProps) {
  return (
    <Box ref={useFieldRef({ model, keyName })}>
      <SheetFrame {...frame} />
    </Box>
  );
});

/**
 * `isOpen` and `renderContent` are left out because the list supplies both.
 */
interface KVBottomSheetListProps
  extends PickerProps,
    Omit<SheetFrameProps, "isOpen" | "renderContent"> {
  options: readonly KVOption[];
  title: TextRecord;
}

/** A field whose options open in a sheet. */
const List = observer(function KVBottomSheetList(props: KVBottomSheetListProps) {
  // What remains in `picker` includes the model and the key, so it serves both the ref and
  // `OptionList`.
  const { options, title, onClose, contentProps, showCloseIcon, ...picker } = props;
  const { model, keyName } = picker;
  const [isOpen, setIsOpen] = useState(false);
  // The single way to close, used by the field, the sheet and a choice, so the caller hears of
  // each. The caller's `onClose` runs first; if it throws, the sheet stays open.
  function close() {
    onClose?.();
    setIsOpen(false);
  }
  // The caller's `contentProps` are spread after the defaults, so a `height` given there replaces
  // "auto".
  return (
    <FieldFrame error={model.errors?.[keyName]} ref={useFieldRef(picker)}>
      <OptionField
        aria-expanded={isOpen}
        keyName={keyName}
        model={model}
        onPress={() => (isOpen ? close() : setIsOpen(true))}
        title={title}
      />
      <SheetFrame
        contentProps={{
          accessibilityLabel: t(title.i18Key, title.defaultValue),
          bg: DesignToken.color.WhiteFill,
          height: "auto",
          ...contentProps,
        }}
        isOpen={isOpen}
        onClose={close}
        renderContent={
          <ScrollView>
            <OptionList
              {...picker}
              onChosen={close}
              options={options}
              rowStyle={{ bg: DesignToken.color.WhiteFill }}
            />
          </ScrollView>
        }
        showCloseIcon={showCloseIcon}
      />
    </FieldFrame>
  );
});

/**
 * `assign` adds `List` to the sheet component itself, so the one export serves as both.
 */
export const KVBottomSheet = Object.assign(Sheet, { List });
