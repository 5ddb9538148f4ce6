import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { initi18n } from "vornix/foundation/texts";
import { brand, Stage } from "../../../../../../../../gallery/stage";
import appConfigData from "../../../../../../../../sandbox/domains/texts.json";
import { brands } from "../../../../../../../../sandbox/world/brands";
import { CreateAnAccount } from "./create-an-account";
import { JoinEClub } from "./join-eclub";
import { TakeSurvey } from "./take-survey";

void initi18n({ appConfigData });
const BrandStage = ({ children }: { children: ReactNode }) => (
  <Stage
    prepare={(store) =>
      runInAction(() => {
        const concept = { conceptCode: brand, conceptCodeDesc: brands[brand as "PQ"].name };
        store.common._appAttributes = { currentConceptCode: brand, concept, configs: {} } as never;
      })
    }
  >
    {children}
  </Stage>
);

const clubs = ["pq", "dunmarrow", "mallow", "nuvamar"].map((name) => ({
  clubName: `general-${name}-logo`,
  imageName: `${name}-club`,
}));

export const Invitations = () => (
  <BrandStage>
    <CreateAnAccount createAccountAction={() => {}} />
    <JoinEClub
      currentConceptCode={brand}
      customerEmail="ana.ortega@example.com"
      secondarySources={clubs}
    />
    <JoinEClub currentConceptCode={brand} customerEmail="ana.ortega@example.com" />
    <TakeSurvey surveyAction={() => {}} />
  </BrandStage>
);

export const InAccount = () => (
  <BrandStage>
    <JoinEClub currentConceptCode={brand} isCreateAccountFlow secondarySources={clubs} />
  </BrandStage>
);
