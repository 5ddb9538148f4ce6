import { observer } from "mobx-react-lite";
import { usePrivateDining } from "../use-private-dining";
import { useBrandLook } from "./use-brand-look";

/** Returns a CSS class such as "dinnermenuImage" for "Dinner Menu". */
const tileClass = (title = "Default Menu") => `${title.toLowerCase().replace(/\s/g, "")}Image`;

/** The links to the restaurant's sample menus. */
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
