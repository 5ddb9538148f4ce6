import { observer } from "mobx-react-lite";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { AdultBirthdayCalendar } from "vornix/widgets/dates/adult-birthday-calendar";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePrivateDining } from "../../use-private-dining";
import { Explanation } from "../fields/explanation";
import { Field } from "../fields/field";
import { PressBox } from "../fields/press-box";

const title = "Date of Birth";

/** The optional date of birth. */
export const DOB = observer(function DOB() {
  const { privateDiningModel: model } = usePrivateDining();
  const [isOpen, setIsOpen] = useState(false);
  const { dob } = model;
  return (
    <Field note={<Reason />} title={title}>
      <Box maxWidth={{ md: "264px" }} width="100%">
        <PressBox
          icon={<BrandIcon alt="" height={20} iconName="calendar" width={20} />}
          isOpen={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          placeholder="mm/dd/yyyy"
          title={title}
          value={dob}
        />
        <AdultBirthdayCalendar
          birthday={dob}
          isOpen={isOpen}
          onChange={(birthday) => {
            model.dob = birthday;
          }}
          setIsOpen={setIsOpen}
        />
      </Box>
    </Field>
  );
});

const Reason = () => (
  <Box ml={2}>
    <Explanation iconName="info" variant="pd_request_contactDetails_dobTooltip">
      {t(
        "text.privatedining.dob.tooltip",
        "This will help us provide you with age appropriate marketing information",
      )}
    </Explanation>
  </Box>
);
