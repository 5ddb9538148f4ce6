import { observer } from "mobx-react-lite";
import { usePrivateDining } from "../use-private-dining";
import { useBrandLook } from "./use-brand-look";

/** "Dinner Menu" has its picture in the style sheet under "dinnermenuImage". */
const tileClass = (title = "Default Menu") => `${title.toLowerCase().replace(/\s/g, "")}Image`;

/** What the restaurant serves in its private rooms. */
export const SampleMenus = observer(function SampleMenus() {
  const { sampleMenus } = usePrivateDining().privateDiningModel;
  return (
    <div className="contentContiner" style={useBrandLook()}>
      <div className="menuClassList menuImage">
        {sampleMenus?.map(({ docUrl, title }) => (
          <a
            key={docUrl}
            className="menuClassListItemLink"
            href={docUrl}
            rel="noopener"
            target="_blank"
          >
            <div className={`menuClassListItem ${tileClass(title)}`}>
              <div className="menuClassListItemTitle">{`View ${title ?? "Menu"}`}</div>
            </div>
          </a>
        ))}
      </div>
    </div>
  );
});
