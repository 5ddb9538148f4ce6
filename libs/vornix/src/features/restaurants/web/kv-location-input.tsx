import { action, observable } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useId } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { FieldFrame } from "vornix/widgets/kv/field-frame";
import { type KVFormModel, readField, useFieldRef, writeField } from "vornix/widgets/kv/form-model";
import { KVText } from "vornix/widgets/kv/kv-text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { addressLines } from "../search/card/restaurant-address";
import { PreferredLocationPicker } from "./preferred-location-picker";

export interface KVLocationInputProps {
  model: KVFormModel;
  /** The model's field, which holds the whole record of the restaurant. */
  name: string;
  label: string;
  /** The text keys of the title above the restaurant, and of the button that changes it. */
  titleRB?: string;
  ctaRB?: string;
}

/**
 * The id of the input that has opened the picker. All inputs share the profile's
 * `isChangeLocationModalOpen`.
 */
const opener = observable.box<string | null>(null);
const setOpener = action((id: string | null) => opener.set(id));

/** A form field for a restaurant. A press opens the restaurant picker. */
export const KVLocationInput = observer(function KVLocationInput(props: KVLocationInputProps) {
  const { model, name, label, titleRB, ctaRB } = props;
  const field = { model, keyName: name };
  const { userProfileModel: profile } = useStore().user;
  const restaurant = readField<ListedRestaurant | null>(field);
  const error = model.errors?.[name] && "Please select restaurant location";
  const [title, change] = [t(titleRB ?? "", "Location"), t(ctaRB ?? "", "Change")];
  const id = useId();
  const setOpen = (isOpen: boolean) => {
    setOpener(isOpen ? id : null);
    profile.isChangeLocationModalOpen = isOpen;
  };
  useEffect(() => () => setOpener(null), []);
  return (
    <FieldFrame error={restaurant ? undefined : error} isCompact ref={useFieldRef(field)}>
      <Box {...frame} p={restaurant ? 4 : 0}>
        {restaurant && <Chosen restaurant={restaurant} title={title} />}
        {/* A single button, with or without a restaurant, keeps the focus after the choice. */}
        <Pressable
          accessibilityLabel={restaurant ? `${change} ${title}` : label}
          onPress={() => setOpen(true)}
          {...(restaurant ? beside : alone)}
        >
          {restaurant ? (
            <KVText.TextMDark color={DesignToken.color.OptionTileSelected}>
              {change}
            </KVText.TextMDark>
          ) : (
            <>
              <Pin />
              <KVText.TextMLight flexShrink={1}>{label}</KVText.TextMLight>
            </>
          )}
        </Pressable>
      </Box>
      <PreferredLocationPicker
        isModalOpen={profile.isChangeLocationModalOpen && (opener.get() ?? id) === id}
        onModalClose={() => setOpen(false)}
        onSelectLocation={(chosen) => {
          writeField(field, chosen);
          setOpen(false);
        }}
      />
    </FieldFrame>
  );
});

const line = { alignItems: "center", direction: "row", gap: 3 } as const;
const frame = {
  ...line,
  borderColor: "light.175",
  borderWidth: 1,
  minH: "56px",
  rounded: "md",
} as const;

/** The button's style beside a chosen restaurant, and on its own. */
const beside = { justifyContent: "center", minH: "44px" } as const;
const alone = { ...line, flex: 1, p: 4 } as const;

const Pin = () => <BrandIcon alt="" height={24} iconName="location-pin-eclub" width={24} />;

const Chosen = ({ restaurant, title }: { restaurant: ListedRestaurant; title: string }) => (
  <>
    <Pin />
    <Box flex={1}>
      <KVText.Caption color="light.75">{title}</KVText.Caption>
      <KVText.ButtonM color="light.75">{restaurant.restaurantName}</KVText.ButtonM>
      <KVText.TextMLight>{addressLines(restaurant).join("\n")}</KVText.TextMLight>
    </Box>
  </>
);
