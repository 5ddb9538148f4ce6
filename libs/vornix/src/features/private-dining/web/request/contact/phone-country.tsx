import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { PhoneCountry as CountryCode } from "../../model/request-form";
import { usePrivateDining } from "../../use-private-dining";
import { Options } from "../fields/options";

const countries = { US: "United States America (+1)", INT: "International" } as const;
const codes = Object.keys(countries) as CountryCode[];

const Sign = ({ code }: { code: CountryCode }) =>
  code === "US" ? (
    <BrandImage alt="" fileName="pd-phone-flag" height="16px" width="24px" />
  ) : (
    <BrandIcon alt="" height={20} iconName="pd-phone-globe" width={24} />
  );

/** Chooses between US and international phone numbers. */
export const PhoneCountry = observer(function PhoneCountry(props: {
  onCountryCodeChange: (code: CountryCode) => void;
}) {
  const { phoneCountryCode: chosen } = usePrivateDining().privateDiningModel;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Popover
      isOpen={isOpen}
      offset={8}
      onClose={() => setIsOpen(false)}
      placement="bottom left"
      trigger={(trigger) => (
        <Pressable
          {...trigger}
          accessibilityLabel={`Country of the phone number, ${countries[chosen]}`}
          alignItems="center"
          aria-haspopup="dialog"
          direction="row"
          gap={2}
          minH="44px"
          onPress={() => setIsOpen(!isOpen)}
          pr={3}
        >
          <Sign code={chosen} />
          <ArrowIcon direction={isOpen ? "up" : "down"} height={10} width={5} />
        </Pressable>
      )}
    >
      <PopoverContent
        accessibilityLabel="Country of the phone number"
        variant="pd_request_contactDetails_phoneType"
      >
        <Options
          chosen={chosen}
          draw={(code) => (
            <HStack alignItems="center" space={3}>
              <Sign code={code} />
              <Text>{countries[code]}</Text>
            </HStack>
          )}
          onChoose={(code) => {
            setIsOpen(false);
            props.onCountryCodeChange(code);
          }}
          options={codes}
        />
      </PopoverContent>
    </Popover>
  );
});
